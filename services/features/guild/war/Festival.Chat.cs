/*
 * Keeps the guild's chat and gives it answers. Say and Announce add lines at once; Say also sets
 * State.ReplyAt, and ReplyIfDue lets a mate answer when that time has come. AddLine numbers,
 * stores and queues each line.
 */
using Korvane.Network.Protobufs;

namespace Korvane.Services;

// The guild's talk on the map. What mates and the festival say stands in FestivalTalk.csv.
sealed partial class Festival
{
    const int KeptLines = 60;

    static readonly TimeSpan ReplyDelay = TimeSpan.FromSeconds(4);
    static readonly ILookup<string, Sheet.Line> Sayings = Sheets.Read("FestivalTalk").ToLookup(line => line["Moment"]);

    public void Say(string text, int stampId)
    {
        AddLine(player.Name, text, stampId);
        // A time already set stays: lines at 0 and 3 seconds get one reply, at 4.
        State.ReplyAt ??= now + ReplyDelay;
    }

    public void Announce(string moment, params object[] facts) =>
        AddLine("", LocalizationText.TryFormat(Sayings[moment].First().Words("Text").In(player.Language), facts), 0);

    public void LetMateSay(string moment)
    {
        if (Array.FindAll(PeopleOf(State.GuildId), mate => !player.HasBlocked(mate.Id)) is not [_, ..] mates)
            return;
        // Seeded by the last serial number, so the same chat gives the same mate and saying.
        var dice = new Random((int)State.LastSerialNumber);
        var line = dice.Pick([.. Sayings[moment]]);
        AddLine(dice.Pick(mates).Name.In(player.Language), line.Words("Text").In(player.Language), line.Whole("Stamp"));
    }

    void ReplyIfDue()
    {
        // A comparison with null is false, so without a ReplyAt this returns too.
        if (!(State.ReplyAt <= now))
            return;
        State.ReplyAt = null;
        LetMateSay("reply");
    }

    void AddLine(string sender, string text, int stampId)
    {
        State.Chat.Add(new(++State.LastSerialNumber, sender, text, stampId));
        if (State.Chat.Count > KeptLines)
            State.Chat.RemoveAt(0);
        var topic = new Topics(OwnGroup?.Id ?? 0).ServerGuild(State.GuildId);
        news.Add(new(topic, GvgSectionType.notice_guild_chat, new GvgNoticeGuildChat { Message = State.Chat[^1].ToMessage() }));
    }
}
