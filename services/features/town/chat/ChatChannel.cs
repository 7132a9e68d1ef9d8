/*
 * Puts together one chat channel for one call, from the townsfolk's scripted talk and the player's
 * stored posts. The constructor picks the topics and speakers, finds or renews the log kept on the
 * player, and lets CatchUp begin whatever conversations are due, so every instance is up to date
 * before anything is read from it. Messages then turns the log into chat messages, leaving out
 * what is dated after this call's time. Post and Invite only add to the log, and what they add is
 * seen through Messages, there or in a later call, since the log outlives the instance.
 */
namespace Korvane.Services;

/// <summary>
/// One channel as the caller hears it. Nothing runs in the background: each call begins the conversations that are due, whose lines
/// then come out one by one as the clock passes them. A message's serial number is made of its time, so none has to be counted.
/// </summary>
sealed class ChatChannel
{
    const int KeptPosts = 200;
    /// <summary>
    /// The channel is the remainder of a serial number divided by this, so a ChatType used here has
    /// to lie from 0 to 7. With type 3, a post at millisecond 1000 gets (1000 * 2 + 1) * 8 + 3 =
    /// 16011, and 16011 % 8 gives 3 again.
    /// </summary>
    const int ChannelSlots = 8;

    static readonly TimeSpan Backlog = TimeSpan.FromDays(3);
    static readonly TimeSpan LineInterval = TimeSpan.FromSeconds(11);
    /// <summary>
    /// Used twice: a longer silence counts as the player having been away, and an answer given
    /// within this time is not given again.
    /// </summary>
    static readonly TimeSpan Absence = TimeSpan.FromMinutes(10);

    readonly ChatType type;
    readonly Player player;
    readonly DateTimeOffset now;
    readonly ChatLog log;
    readonly IReadOnlyList<List<TalkLine>> topics;
    readonly IReadOnlyList<Townsperson> speakers;

    public ChatChannel(ChatType type, Call call)
    {
        (this.type, player, now, topics) = (type, call.Player, call.Now, Talk.In(type));
        // CatchUp divides by the number of topics and TopicOf takes a remainder by it, so an empty
        // list must not get past here.
        if (topics is [])
            throw Refusal.Impossible($"There is no channel {type}.");
        // Channels that are no guild's have 0 here, which matches the default GuildId of their
        // logs.
        var guildId = IsGuilds ? player.GuildId : 0;
        if (IsGuilds && guildId == 0)
            throw new Refusal("Korvane.Guild.MemberNotFoundError");
        // A guild without townsfolk is allowed: its posts get no answer, and IsHeard hides
        // conversations that have no speakers.
        speakers = IsGuilds ? [.. player.Mates] : Townsfolk.People;
        // A missing log compares as null, which differs from 0 too, so this covers both the first
        // visit and a change of guild. The new log replaces the old one, whose talk is gone with
        // it.
        if (player.ChatLogs.GetValueOrDefault(type)?.GuildId != guildId)
            player.ChatLogs[type] = new() { GuildId = guildId };
        log = player.ChatLogs[type];
        CatchUp();
    }

    /// <summary>The channel of a message.</summary>
    public static ChatType Of(long serialNumber) => (ChatType)(serialNumber % ChannelSlots);

    /// <summary>In no order.</summary>
    public IEnumerable<ChatMessage> Messages => log.Conversations.Where(IsHeard).SelectMany(LinesOf)
        .Concat(log.Posts.Where(post => post.At <= now && (post.Who >= 0 || post.Who == -player.GuildId)).Select(Describe));

    bool IsGuilds => type is ChatType.guild or ChatType.guild_fixed;

    /// <summary>The silence between two conversations while the player is listening.</summary>
    TimeSpan Pause => TimeSpan.FromSeconds(type switch
    {
        ChatType.world_group => 35,
        ChatType.guild => 100,
        ChatType.universal => 140,
        ChatType.all => 220,
        _ => TimeSpan.SecondsPerDay,
    });

    public void Post(string text, int stampId)
    {
        // The player's post goes in first, so that it counts towards the seed below and precedes
        // its answer in the list.
        log.Posts.Add(new(0, now, text, stampId));
        var dice = new Random(log.Posts.Count + now.Millisecond);
        if (type != ChatType.guild_fixed && speakers.Count > 0
            && Talk.AnswerTo(text, stampId != 0, IsStale, dice) is var (answer, answerStampId))
        {
            // If the player has blocked everybody, the first speaker is the only choice, for Pick
            // needs somebody to pick. The check of speakers.Count above makes speakers[0]
            // possible.
            var who = dice.Pick([.. speakers.Where(person => !player.HasBlocked(person.Id)).DefaultIfEmpty(speakers[0])]);
            // Dated 3 to 8 seconds ahead, so Messages holds the answer back until a later call
            // whose time has reached it.
            log.Posts.Add(new(who.Number, now.AddSeconds(3 + 5 * dice.NextDouble()), Addressed(answer), answerStampId));
        }
        // Drops the oldest from the front: with 202 posts the first two go. The subtraction is
        // negative below the limit, hence the Max.
        log.Posts.RemoveRange(0, Math.Max(0, log.Posts.Count - KeptPosts));

        string Addressed(Words words) => LocalizationText.TryFormat(words.In(player.Language), player.Name);

        // Posts are kept with the player's name already filled in, so a candidate has to be filled
        // in the same way before the two texts can be compared.
        bool IsStale((Words Text, int StampId) answer) => log.Posts.Any(post =>
            post.Who > 0 && post.At > now - Absence && post.StampId == answer.StampId && post.Text == Addressed(answer.Text));
    }

    public void Invite(string text, ChatRaidInfo room) => log.Posts.Add(new(0, now, text, 0, room));

    /// <summary>The invitation stands for as long as the player is in that guild.</summary>
    public void Invite(Guild guild, string text) => log.Posts.Add(new(-guild.Id, now, text, StampId: 0));

    // A guild that has closed looks for nobody.
    bool IsHeard(Conversation conversation) => SpeakersIn(conversation).Count > 0
        && (!IsGuilds || conversation.BeganAt >= player.OwnGuild().FoundedAt)
        && TopicOf(conversation).TrueForAll(line => line.Kind != TalkKind.Guild || player.Guilds.Exists(guild => guild.Id == line.Number));

    /// <summary>
    /// Begin reads the last conversation to choose the next topic, so conversations have to be
    /// added in turn and trimmed only at the end.
    /// </summary>
    void CatchUp()
    {
        // Silence starts one interval after the last line: five lines begun at 12:00:00 end at
        // 12:00:55. In world_group, with its pause of 35 seconds, the next conversation can begin
        // from 12:01:30.
        var silentSince = log.Conversations is [.., var last] ? last.BeganAt + LineInterval * TopicOf(last).Count : now - Backlog;
        if (now - silentSince < Pause)
            return;

        // An absence is filled thinly, so that some of the talk is still new when the player comes to listen.
        var spacing = Backlog / (topics.Count * .8);
        // With 20 topics the spacing is 72 / 16 = 4.5 hours, so an empty log gets 15
        // conversations, at 4.5 to 67.5 hours after the start of the backlog. Each is then moved
        // back by 0 to 46 minutes, so that they don't come at even intervals.
        for (var at = new[] { silentSince, now - Backlog }.Max() + spacing; at < now - Absence; at += spacing)
            Begin(at.AddMinutes(-at.Ticks % 47));
        // After an absence the conversation is already under way: in world_group it began 44 +
        // 17.5 = 61.5 seconds ago, so up to six lines are out. Otherwise it starts now, with its
        // first line only.
        Begin(now - silentSince > Absence ? now - LineInterval * 4 - Pause / 2 : now);
        // Begin takes the topics in rotation, so while their number stays the same, no topic is in
        // the log twice.
        log.Conversations.RemoveRange(0, Math.Max(0, log.Conversations.Count - topics.Count));
    }

    void Begin(DateTimeOffset at) =>
        log.Conversations.Add(new(log.Conversations is [.., var last] ? (last.Topic + 1) % topics.Count : 0, at,
            IsGuilds ? [.. speakers.Select(person => person.Number)] : null));

    /// <summary>
    /// The log may be older than the sheet: a stored topic 12 becomes 2 when only 10 are left.
    /// </summary>
    List<TalkLine> TopicOf(Conversation conversation) => topics[conversation.Topic % topics.Count];

    /// <summary>
    /// Numbers count from 1, the list from 0. Without stored numbers, as outside guilds, the
    /// channel's speakers stand in.
    /// </summary>
    IReadOnlyList<Townsperson> SpeakersIn(Conversation conversation) => conversation.Speakers is { } numbers
        ? Array.ConvertAll(numbers, number => Townsfolk.People[number - 1])
        : speakers;

    /// <summary>
    /// A line's time follows from its index alone, the fourth coming 33 seconds after the
    /// beginning, so it gets the same serial number in every call.
    /// </summary>
    IEnumerable<ChatMessage> LinesOf(Conversation conversation) => TopicOf(conversation)
        .Select((line, index) => (Line: line, At: conversation.BeganAt + LineInterval * index))
        .Where(said => said.At <= now)
        .Select(said => Describe(said.Line, said.At, SpeakersIn(conversation)));

    ChatMessage Describe(ChatPost post)
    {
        // Messages lets a negative number through only if it is that of the player's present
        // guild, so OwnGuild is the one that invited.
        var sender = post.Who switch
        {
            < 0 => ChatSenders.Of(player.OwnGuild(), player),
            0 => ChatSenders.Of(player),
            _ => SenderOf(Townsfolk.People[post.Who - 1]),
        };
        var message = Message(sender, post.At, post.Text, post.StampId, isPost: true);
        message.raid_info = post.Room ?? message.raid_info;
        return message;
    }

    ChatMessage Describe(TalkLine line, DateTimeOffset at, IReadOnlyList<Townsperson> present)
    {
        // Who counts from 1 and wraps around: with three present, 5 is the second person, and 0 is
        // taken as the first. IsHeard has made sure that somebody is present.
        var (person, text) = (present[Math.Max(0, line.Who - 1) % present.Count], line.Text.In(player.Language));
        var message = line.Kind switch
        {
            TalkKind.Stamp => Message(SenderOf(person), at, "", line.Number),
            TalkKind.News => Message(ChatSenders.Town, at, LocalizationText.TryFormat(text, person.Name.In(player.Language))),
            TalkKind.Guild => Message(ChatSenders.Of(player.Guilds.First(guild => guild.Id == line.Number), player), at, text),
            _ => Message(SenderOf(person), at, text),
        };
        // The room goes by the raid boss of this call's time, not of the line's; with none on, the
        // line stays mere words. Its id is the message's serial number, which is the same each
        // time the line is described.
        if (line.Kind == TalkKind.Room && Tables.RaidBoss.FirstOrDefault(row => now.IsWithin(row.StartAt, row.EndAt)) is { } boss)
            message.raid_info = new()
            {
                raid_type = (int)RaidType.raid_boss,
                raid_id = boss.Id,
                quest_id = boss.QuestId,
                raid_room_id = message.serial_number,
                raid_room_key = 1000 + person.Number,
                required_minimum_deck_total_battle_point = line.Number,
            };
        return message;
    }

    ChatSender SenderOf(Townsperson person) => ChatSenders.Of(person, player);

    // A post comes after a line of the same moment, which the very same call may have begun.
    ChatMessage Message(ChatSender sender, DateTimeOffset at, string text, int stampId = 0, bool isPost = false) => new()
    {
        serial_number = (at.ToUnixTimeMilliseconds() * 2 + (isPost ? 1 : 0)) * ChannelSlots + (int)type,
        sent_at = at.ToISOString(),
        sender = sender,
        message = text,
        stamp_id = stampId,
    };
}
