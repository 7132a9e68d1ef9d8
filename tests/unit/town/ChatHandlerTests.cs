/*
 * Checks the chat through requests to the services: its history, the answers to a post, guild
 * changes and what is refused. The constructor signs in and asks once for new messages before each
 * test. History walks back through the pages of a channel and returns the talk newest first, an
 * order that several tests rely on.
 */
using Korvane.Services;
using Pellox.Common.Chat;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class ChatHandlerTests : PlayerTest
{
    public ChatHandlerTests()
    {
        SignIn(Preset.Mid);
        Ask(new ChatCheckNewMessageRequest().ToActiveTypes());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(400)]
    public void PagesHoldDaysOfTalkOfEveryKindAndNothingTwice(int daysAway)
    {
        Wait(TimeSpan.FromDays(daysAway));

        var all = History(ChatType.all);

        // More than 100 messages means that at least two pages were joined.
        Assert.True(all.Count > 100);
        // Distinct and sorted numbers must equal the list itself, so a message repeated or
        // misplaced where two pages meet would show.
        Assert.Equal(all.Select(message => message.SerialNumber).Distinct().OrderDescending(), all.Select(message => message.SerialNumber));
        Assert.True(all.DistinctBy(message => message.PostDateTime.Date).Count() >= 3);
        Assert.Equal(3, all.DistinctBy(message => message.SenderType).Count());
    }

    [Fact]
    public void APostIsAnsweredALittleLaterAndOutlastsARestart()
    {
        Ask(new ChatPostMessageRequest(ChatTabType.Guild, isFixed: false, "Hello, all", stampId: 0));
        Assert.Equal("Hello, all", History(ChatType.guild)[0].Message);

        Wait(TimeSpan.FromSeconds(9));
        AssertBothSidesAgree();
        Ask(new ChatCheckNewMessageRequest().ToActiveTypes());

        var talk = History(ChatType.guild);
        // Newest comes first, so the messages before the player's own are those written after it.
        Assert.Contains(talk.TakeWhile(message => !message.IsMySelf), message => message.Message.Contains(Me.name));
        Assert.Single(talk, message => message.IsMySelf);
    }

    [Fact]
    public void NobodyRepeatsWhatAnotherHasJustAnswered()
    {
        for (var post = 0; post < 6; post++)
        {
            Ask(new ChatPostMessageRequest(ChatTabType.Guild, isFixed: false, "Hello again", stampId: 0));
            Wait(TimeSpan.FromSeconds(9));
        }

        var answers = History(ChatType.guild).Select(message => message.Message).Where(text => text.Contains(Me.name)).ToList();
        Assert.NotEmpty(answers);
        // Distinct keeps first occurrences in order, so a single repeated answer makes the two
        // lists differ. The check before it keeps an empty list from passing.
        Assert.Equal(answers.Distinct(), answers);
    }

    [Fact]
    public void WhatAMateHasSaidStaysTheirsWhenTheGuildChanges()
    {
        var before = Told();
        Services.Game.EditPlayer(ledger =>
        {
            var guild = ledger.Player.Guild!;
            // One speaker leaves and another changes role; names worked out from the present
            // members would now come out differently.
            guild.Roles.Remove(guild.People.First().Number);
            guild.Roles[guild.People.Last().Number] = GuildMemberRoleType.admin;
        });
        Assert.Equal(before, Told());

        string[] Told() => [.. History(ChatType.guild).Select(message => $"{message.PlayerName}: {message.Message}")];
    }

    [Fact]
    public void AGuildThatHasClosedLooksForNobody()
    {
        var closed = 0;
        Services.Game.EditPlayer(ledger =>
        {
            // The id is kept because the player's own guild changes on leaving, while the old
            // messages are recognised by it.
            closed = ledger.Player.GuildId;
            ledger.Player.Guild!.Roles.Clear();
        });
        // Shows that there is talk of this guild to lose, without which the last check would prove
        // nothing.
        Assert.Contains(History(ChatType.all), IsFromIt);
        Ask(new GuildLeaveRequest());
        Assert.DoesNotContain(History(ChatType.all), IsFromIt);

        bool IsFromIt(ChatMessage message) => message.sender.GuildId == closed;
    }

    [Fact]
    public void AllIsNewsOnlyWhenItHasTalkOfItsOwnYetItsPagesHaveEverything()
    {
        var newest = Newest();
        Ask(new ChatPostMessageRequest(ChatTabType.World, isFixed: false, "Hello, Bay", stampId: 0));
        // The post is on the first page of all, but the number that announces news there must not
        // move for it.
        Assert.Equal(newest, Newest());
        Assert.Equal("Hello, Bay", Ask(new ChatGetMessageRequest(ChatType.all, 1)).messages[0].Message);
        Assert.False(EntityRepository.Get<ChatEntity>().IsNewMessage(ChatType.all).IsNew);

        Wait(TimeSpan.FromMinutes(30));
        Assert.True(Newest() > newest);

        // Each call sends a check of its own, and Single insists on exactly one entry for the
        // channel.
        long Newest() => Ask(new ChatCheckNewMessageRequest().ToActiveTypes()).new_message_info_list
            .Single(info => info.ChatType == ChatType.all).newest_serial_number;
    }

    /// <summary>
    /// Refused in turn: an empty post, one of 101 characters, sticker 24, and a fixed post of five
    /// characters.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 0)]
    [InlineData(false, 101, 0)]
    [InlineData(false, 0, 24)]
    [InlineData(true, 5, 0)]
    public void WhatNoScreenWouldPostIsRefused(bool isFixed, int length, int stampId) =>
        Refused(new ChatPostMessageRequest(ChatTabType.Guild, isFixed, new('a', length), stampId));

    List<ChatMessage> History(ChatType type)
    {
        List<ChatMessage> messages = [];
        // Starts from the highest possible number and stops at the first empty page, which the
        // list pattern does not match.
        for (var start = long.MaxValue; Ask(new ChatGetMessageRequest(type, 100, start)).messages is [.., var oldest] page;)
        {
            messages.AddRange(page);
            // The page is newest first, so its last message is the oldest; one less keeps that
            // message off the next page.
            start = oldest.SerialNumber - 1;
        }
        return messages;
    }
}
