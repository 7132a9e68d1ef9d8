/*
 * Lets a player browse guilds, apply to or join one, leave it, and open its main screen. Guilds
 * come from the player's own list, Player.Guilds, so what happens to a guild here touches that
 * player's copy of the town. Join either calls Player.Join at once or leaves an entry in
 * Applications, which GuildLife.CatchUp answers later. Find and Own turn an id into a guild or
 * throw a Refusal, and the handlers run such checks before they change anything. Info also pays
 * out the day's roll call.
 */
using Korvane.Town.Guild;

namespace Korvane.Services;

/// <summary>Looking at guilds, joining and leaving them.</summary>
static class GuildHandlers
{
    const int Suggestions = 4;

    static readonly Words RollCallNote = new("From your guild's roll call.", "ギルドの点呼の、ごほうびです。");

    public static GuildListResponse List(GuildListRequest request, Call call)
    {
        var player = call.Player;
        CheckThatNoneIsJoined(player);
        var presence = player.Presence;
        // False sorts before true, so excluded guilds and those asking for more Presence move to
        // the back instead of dropping out, and still fill the four places when little else is
        // left. With five guilds that have room, two of them excluded, the three others come first
        // and then one excluded guild. A null exclusion list excludes nothing.
        return new()
        {
            suggestions = [.. player.Guilds.Where(player.HasRoom)
                .OrderBy(guild => request.exclude_guild_ids?.Contains(guild.Id) == true)
                .ThenBy(guild => guild.LeastPresence > presence)
                .ThenBy(guild => guild.Level)
                .Take(Suggestions)
                .Select(guild => new GuildGuildSuggestion
                {
                    guild_info = call.InfoOf(guild),
                    invite_message = guild.Motto.In(player.Language),
                    is_request_required = guild.AsksFirst,
                    is_requested = player.Applications.ContainsKey(guild.Id),
                    min_deck_total_battle_point = guild.LeastPresence,
                })],
        };
    }

    public static GuildDetailResponse Detail(GuildDetailRequest request, Call call)
    {
        var guild = Find(request.guild_id, call);
        return new()
        {
            guild = call.InfoOf(guild),
            guild_members = [.. call.MembersOf(guild).Select(call.MemberRecord)],
            join_settings = call.TermsOf(guild),
            is_requested = call.Player.Applications.ContainsKey(guild.Id),
        };
    }

    public static GuildDetailSimpleResponse DetailSimple(GuildDetailSimpleRequest request, Call call)
    {
        // First throws if the list holds no admin. A guild that the player leads passes, because
        // MembersOf adds the player to their own guild.
        var detail = Detail(new() { guild_id = request.guild_id }, call);
        return new()
        {
            guild = detail.guild,
            admin_member = detail.guild_members.First(member => member.role == (int)GuildMemberRoleType.admin),
            guild_message = detail.join_settings.invite_message,
        };
    }

    public static GuildJoinResponse Join(GuildJoinRequest request, Call call)
    {
        var (player, guild) = (call.Player, Find(request.guild_id, call));
        CheckThatOneMayJoin(player);
        if (!player.HasRoom(guild))
            throw new Refusal("Korvane.Guild.FullGuildError");
        // Presence equal to the guild's minimum is enough.
        if (player.Presence < guild.LeastPresence)
            throw new Refusal("Korvane.Guild.NotFulfillJoinConditionError");
        // TryAdd keeps the time of the first application, so asking again does not restart the
        // wait that AnswerApplications measures.
        if (guild.AsksFirst)
            player.Applications.TryAdd(guild.Id, call.Now);
        else
            player.Join(guild, GuildMemberRoleType.member, call.Now);
        // Built after the join, so the role is the new one; after a mere application the player
        // still has no guild and is_join_guild is false.
        return new() { guild = Townsfolk.GuildOf(player), guild_id_selected = guild.Id, is_join_guild = !guild.AsksFirst };
    }

    public static GuildLeaveResponse Leave(GuildLeaveRequest request, Call call)
    {
        // Roles lists the townsfolk and not the player, so an admin may go once nobody else is
        // left. LeaveGuild then drops the empty guild from the list.
        if (Own(call).Roles.Count > 0 && call.Player.Membership.Role == GuildMemberRoleType.admin)
            throw new Refusal("Korvane.Guild.NotEmptyGuildError");
        call.Player.LeaveGuild();
        return new();
    }

    /// <summary>The first of a day is the guild's roll call.</summary>
    public static GuildInfoResponse Info(GuildInfoRequest request, Call call)
    {
        var (player, guild) = (call.Player, Own(call));
        // Comes before InfoOf, so that the Exp gained here is in the answer.
        if (!player.Today.HasAnsweredGuildRollCall)
            AnswerRollCall(guild, call);
        // Compared before SeenLevel is overwritten, so a rise is told once: seen 3 and now 5 gives
        // true, and the next call compares 5 with 5. Player.Join sets SeenLevel, so newcomers hear
        // nothing of older rises.
        var hasRisen = guild.Level > player.Membership.SeenLevel;
        player.Membership.SeenLevel = guild.Level;
        return new()
        {
            guild = call.InfoOf(guild),
            role = Townsfolk.GuildOf(player),
            guild_admin_name = call.LeaderOf(guild),
            guild_message = guild.Message.In(player.Language),
            guild_raid = new BigCatch(call.Player, call.Now).Overview,
            is_guild_leveled_up = hasRisen,
            is_sent_invite_chat_message_today = player.Today.HasInvitedToGuild,
            join_request_count = player.Membership.Knocking.Count,
            join_settings = call.TermsOf(guild),
        };
    }

    public static GuildMembersResponse Members(GuildMembersRequest request, Call call)
    {
        // Called for its refusal alone; without it a player with no guild would get an empty list
        // from MemberDetails.
        Own(call);
        return new() { guild_members = call.MemberDetails() };
    }

    /// <summary>For the routes whose screens tell the player themselves that the guild is gone.</summary>
    internal static Guild Own(Call call) => Find(call.Player.GuildId, call);

    internal static void CheckThatOneMayJoin(Player player)
    {
        if (!player.HasUnlocked(PlayerRankBonusType.unlock_guild))
            throw Refusal.Impossible("Guilds are not open to the player yet.");
        CheckThatNoneIsJoined(player);
    }

    static void CheckThatNoneIsJoined(Player player)
    {
        // A GuildId of 0 means no guild.
        if (player.GuildId != 0)
            throw new Refusal("Korvane.Guild.GuildAlreadyJoinedError");
    }

    /// <summary>
    /// Own passes 0 for a player without a guild, which ends in this refusal as long as no guild
    /// has the id 0.
    /// </summary>
    static Guild Find(long id, Call call) =>
        call.Player.Guilds.Find(guild => guild.Id == id) ?? throw new Refusal("Korvane.Guild.GuildNotFoundError");

    // The answer has no room for items, so the prizes come by post.
    static void AnswerRollCall(Guild guild, Call call)
    {
        call.Player.Today.HasAnsweredGuildRollCall = true;
        // Tree levels are added up first: trees at levels 3 and 2 give five times
        // RollCallExpPerLevel, and trees all at level 0 give nothing.
        guild.Exp += GuildUtility.RollCallExpPerLevel * Tables.FlowerStand.Sum(tree => guild.LevelOf(tree.Id));
        var groupIds = guild.ValuesOf(FlowerStandUnlockEffectType.guild_login_bonus).ToList();
        // Rows for the same item are merged, so 10 and 5 of one item arrive as a single 15. A
        // reward group that several unlocks name still counts once, since Contains only asks
        // whether it is there.
        Post.Send(call.Player, call.Now, RollCallNote, Tables.FlowerStandBonusPlayerReward
            .Where(row => groupIds.Contains(row.RewardGroupId))
            .GroupBy(row => (row.ItemType, row.ItemId))
            .Select(kind => new Goods(kind.Key.ItemType, kind.Key.ItemId, kind.Sum(row => row.ItemQuantity))));
    }
}
