/*
 * Drives the chat layer in the running game by clicks, typing and the back key, and checks what
 * the reader sees. OpenChat enters the town and opens the layer, and HearMore moves the services'
 * clock until new talk arrives. PlaceOf and PressButtonOf work on the scrolling list of the
 * current tab. Faults are set on the services before the action that is to meet them.
 */
using Korvane.Common.GlobalMenu;
using Korvane.Services;
using Pellox.Common.Chat;
using Thandry.Services.Network;

namespace Korvane.Tests;

public sealed class ChatPanelTests : SessionTest
{
    const string CheckRoute = "/api/chat/check_new_message";

    CommonChatLayer Chat => Game.Layer<CommonChatLayer>();
    /// <summary>
    /// Looked up at each use, so after a click on another tab it is that tab's list.
    /// </summary>
    ChatList List => Chat.CurrentList;
    string Typed => Chat.inputMenu.inputMessage.InputText;

    [Fact]
    public void TheReaderKeepsTheirPlaceThroughOlderPagesAndNewTalk()
    {
        OpenChat();
        Game.Click("@chat.tab.all");
        var (first, count) = (List.Messages[0], List.Messages.Count);
        Assert.Equal(0, List.gridScroll.EndDistance, tolerance: 1);

        List.gridScroll.ScrollToTop();
        // Reaching the top loads an older page, which is put in above the first message.
        Game.WaitFor(() => List.Messages.Count > count);
        Game.Settle();
        var place = PlaceOf(first);
        Assert.InRange(place, 0, 60);

        count = List.Messages.Count;
        HearMore(TimeSpan.FromMinutes(3));
        Assert.True(List.Messages.Count > count);
        // Found again by number, because PlaceOf needs a message of the present list. Its distance
        // from the top of the view may shift by one at most.
        Assert.Equal(place, PlaceOf(List.Messages.Single(message => message.SerialNumber == first.SerialNumber)), tolerance: 1);

        List.gridScroll.ScrollToBottom();
        HearMore(TimeSpan.FromMinutes(3));
        // A reader at the end is carried along with new talk, unlike one who has scrolled up.
        Assert.Equal(0, List.gridScroll.EndDistance, tolerance: 1);
    }

    [Fact]
    public void TheHeadersMarkStaysUntilTheTalkIsRead()
    {
        Game.GoToTown(Preset.Mid);
        var mark = Scenes.FindAll<UIBadgeUpdater>().Select(updater => updater.chatBadge).Single(badge => badge is not null)!;
        // The mark has to be seen lit first, or its absence at the end would mean nothing.
        Game.WaitFor(() => mark.Node.ActiveInHierarchy);

        Game.Click("chat");
        Game.Click("@chat.tab.all");
        Game.Back();
        Assert.False(mark.Node.ActiveInHierarchy);
    }

    [Fact]
    public void TheBackKeyPutsTheStickersAwayBeforeTheTalk()
    {
        OpenChat();
        Game.Click("inputMenu/stampButton");
        Game.Back();
        Assert.Equal((true, false), (Chat.IsOpen, Chat.chatStampWindow.window.IsOpen));

        Game.Back();
        Assert.False(Chat.IsOpen);
    }

    [Fact]
    public void ARefusedPostComesBackAndAnAcceptedOneStartsTheWait()
    {
        OpenChat(Preset.New);
        // Spoils one post: the first click gets its text back, and the second sends the same text
        // successfully.
        Game.Services.Faults.Add("/api/chat/post_message=Korvane.Chat.BlockedByReceiverError:1");
        Game.Type("inputMessage", "One");
        Game.Click("submitButton");
        Assert.Equal("One", Typed);

        Game.Click("submitButton");
        Assert.Equal("", Typed);
        Game.Type("inputMessage", "Two");
        Game.Click("submitButton");

        // The second post follows at once, so the wait holds it back and the text stays in the
        // box.
        Assert.Equal("Two", Typed);
        Assert.Equal(["One"], List.Messages.Where(message => message.IsMySelf).Select(message => message.Message));
    }

    [Theory]
    [InlineData("500:3")]
    [InlineData("refused:3")]
    [InlineData("slow")]
    public void TheTalkArrivesOverABadLineWithoutADialog(string fault)
    {
        Game.Services.Faults.Add($"{CheckRoute}={fault}");
        OpenChat();

        Game.WaitFor(() => List.Messages.Count > 0);
        Game.Settle();
        // One press of the back key must close the chat and leave the town; an open dialog would
        // stand in the way.
        Game.Back();

        Assert.Equal((false, "TownHome"), (Chat.IsOpen, Game.TopViewName));
    }

    [Fact]
    public void DuringMaintenanceItStaysShutAndSaysWhy()
    {
        Game.Services.Faults.Add($"{CheckRoute}=Korvane.Maintenance.ChatMaintenanceError:2");
        OpenChat();
        Assert.False(Chat.IsOpen);
        Assert.True(Game.Shows("closed for maintenance"));

        Game.Click("chat");

        // Both faults are used up by now, so a second click on the same button opens the chat with
        // its messages.
        Assert.NotEmpty(List.Messages);
    }

    [Fact]
    public void JoiningAGuildOpensItsChannelAndLeavingEmptiesIt()
    {
        OpenChat();
        Game.Services.Game.EditPlayer(ledger => ledger.Player.LeaveGuild());
        // The guild was left on the services' side alone, and this check is how the client hears
        // of it.
        Chat.CheckNewMassages();
        Game.WaitFor(() => !EntityRepository.Get<GuildEntity>().IsGuildJoined);
        Game.Click("@chat.tab.guild");
        Assert.True(Game.Shows("@chat.no_guild.line"));

        Game.Click("@chat.tab.all");
        PressButtonOf(message => message.sender.GuildId is not (0 or 2 or 4));
        Game.Click("@chat.tab.guild");
        Game.WaitFor(() => List.Messages.Count > 0 && List.fixedMessages!.unreadHeadMessage.banner.IsOpen);
        Game.Settle();
        Game.Click("unreadHeadMessage/closeButton");
        HearMore(TimeSpan.FromMinutes(3));
        // Once closed, the banner must stay closed even when more talk arrives.
        Assert.False(List.fixedMessages!.unreadHeadMessage.banner.IsOpen);

        // Here the client's own entity leaves, and the lists must be empty at once, without
        // waiting for an answer.
        EntityRepository.Get<GuildEntity>().LeaveGuild();
        Assert.Empty(List.Messages.Concat(List.fixedMessages.Messages));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyAFreshInvitationLeadsToItsRoom(bool isExpired)
    {
        OpenChat(Preset.Veteran);
        Game.Click("universalChatTab");

        PressButtonOf(message => message.HasRaidInviteInfo && message.IsExpiredInvite(15) == isExpired);
        // The dialog is confirmed if one appears; an expired invitation shows a message instead
        // and leaves the chat open.
        if (Game.TopViewName == "CommonDialog")
            Game.Click("@dialog_button_ok");

        Assert.Equal((isExpired, isExpired), (Chat.IsOpen, Game.Shows("@ChatExpiredInvite-ToastMessage")));
        Assert.Equal(isExpired ? "TownHome" : "TownGameEventCorpsChoice", Game.TopViewName);
        Assert.Equal(!isExpired, Game.Shows("@events.room.waiting"));
    }

    [Fact]
    public void ABlockedPlayerIsHeardAgainOnceUnblocked()
    {
        OpenChat();
        Assert.DoesNotContain(List.Messages, message => message.PlayerName == "Wrong Hat");

        Game.Click("@chat.block_list");
        Game.Click("@chat.unblock");
        Game.Back();

        Assert.True(Chat.IsOpen);
        Assert.Contains(List.Messages, message => message.PlayerName == "Wrong Hat");
        Game.Click("playerThumbnail", 1);
        Assert.Equal("TownOtherPlayerProfile", Game.TopViewName);
    }

    void OpenChat(Preset preset = Preset.Mid)
    {
        Game.GoToTown(preset);
        Game.Click("chat");
    }

    void HearMore(TimeSpan later)
    {
        // Relies on the newest message being last, the reverse of the order in the services'
        // pages, and needs a list that is not empty.
        var newest = List.Messages[^1].SerialNumber;
        Game.Services.Clock.Shift += later;
        Game.WaitFor(() => List.Messages[^1].SerialNumber > newest);
        Game.Settle();
    }

    /// <summary>
    /// Cells lie at negative Y, so the sign is turned and the scrolled distance taken off: a cell
    /// at -500 with 460 scrolled is 40 below the top of the view.
    /// </summary>
    float PlaceOf(ChatMessage message) =>
        -List.gridScroll.ScrollSize.GetCellPosition(List.Messages.ToList().IndexOf(message), 0).Y - List.gridScroll.StartDistance;

    void PressButtonOf(Predicate<ChatMessage> isWanted)
    {
        var index = List.Messages.ToList().FindLastIndex(isWanted);
        // The scroll comes before the search, so that the list has a cell for this index when
        // GetCellList is asked.
        List.gridScroll.ScrollViewIndexToCenter(index);
        Game.Settle();
        var cell = List.gridScroll.GetCellList().Cast<ChatMessageCell>().First(cell => cell.Index == index);
        Game.Click(cell.othersMessage.inviteButton!);
    }
}
