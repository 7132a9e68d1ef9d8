/*
 * Checks how a chat channel keeps its messages and its read mark. The constructor gives each case
 * the same start: newest serial 20 announced, messages 20 and 19 loaded. The cases then feed in
 * pages, posts or announcements and read the entities back.
 */
using Pellox.Common.Chat;
using static Korvane.Tests.Fixture;

namespace Korvane.Tests;

public sealed class ChatTests : EngineTest
{
    const ChatType Channel = ChatType.world_group;

    public ChatTests()
    {
        GameData.UseReal();
        SignIn();
        Check(newest: 20);
        The<ChatEntity>().UpdateMessages(Channel, Page(20, 19));
    }

    static IEnumerable<long> Loaded => The<ChatEntity>().GetCachedMessages(Channel).Select(message => message.SerialNumber);

    /// <summary>
    /// The mark is 20 from the constructor and outlives the cleared entity. Newest 21 leaves it at
    /// 20 and raises the badge; newest 3 pulls it down to 3.
    /// </summary>
    [Theory]
    [InlineData(21, true, 20)]
    [InlineData(20, false, 20)]
    [InlineData(3, false, 3)]
    public void TheReadMarkOutlastsTheGameAndNeverRunsAhead(long newest, bool isUnread, long readMark)
    {
        Thandry.Services.Network.EntityRepository.Clear<ChatEntity>();
        var heard = Listen();

        Check(newest);

        Assert.Equal((isUnread, readMark), (heard.Contains(nameof(UpdateTabBadge)), Channel.CurrentSerialNumber()));
    }

    /// <summary>
    /// A page of 18 and 17 goes below 19, one of 22 and 21 replaces the list, and an empty one
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData(new long[] { 18, 17 }, new long[] { 20, 19, 18, 17 })]
    [InlineData(new long[] { 22, 21 }, new long[] { 22, 21 })]
    [InlineData(new long[0], new long[] { 20, 19 })]
    public void OnlyAnOlderPageIsAppended(long[] page, long[] loaded)
    {
        The<ChatEntity>().UpdateMessages(Channel, Page(page));

        Assert.Equal(loaded, Loaded);
    }

    [Fact]
    public void APostComesFirstAndOnlyOnce()
    {
        var posted = new ChatPostMessageResponse { chat_type = (int)Channel, messages = Page(21) };
        posted.OnFinishResponse();
        posted.OnFinishResponse();

        Assert.Equal([21, 20, 19], Loaded);
        Assert.Equal((21, true), (Channel.CurrentSerialNumber(), The<ChatEntity>().GetMessages(Channel).IsMoveToBottom));

        The<ChatEntity>().UpdateMessages(Channel, Page(20, 19, 18)); // asked for before the post
        Assert.Equal([21, 20, 19, 18], Loaded);
        Assert.Equal(21, Channel.CurrentSerialNumber());
    }

    /// <summary>
    /// The moon takes two UTF-16 units, so a cut at 3 would split it and has to fall back to 2. The
    /// second message has no raid_info and keeps its full length.
    /// </summary>
    [Fact]
    public void AnInvitationIsNotCutWithinACharacter()
    {
        ChatMessage[] messages = [new() { message = "ab🌙cd", raid_info = new() { raid_room_id = 1 } }, new() { message = "abcdef" }];

        Assert.Equal(["ab…", "abcdef"], messages.SetInviteMessageShorter(3).Select(message => message.Message));
    }

    [Fact]
    public void RecentStampsKeepTheirOrderAfterARestart()
    {
        // Of 41 stamps 40 are kept, so 1 drops out, and using 5 again moves it to the front.
        foreach (var stampId in Enumerable.Range(1, 41).Append(5))
            The<ChatStampEntity>().UpdatePostRecent(stampId);
        SignIn();

        Assert.Equal([5, .. Enumerable.Range(2, 40).Reverse().Except([5])], The<ChatStampEntity>().RecentPostStamps);
    }

    static ChatMessage[] Page(params long[] serialNumbers) =>
        [.. serialNumbers.Select(number => new ChatMessage { serial_number = number })];

    static void Check(long newest) =>
        new ChatCheckNewMessageResponse { new_message_info_list = [new() { chat_type = (int)Channel, newest_serial_number = newest }] }
            .OnFinishResponse();
}
