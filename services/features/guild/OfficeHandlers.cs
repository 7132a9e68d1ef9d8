/*
 * Founds guilds and carries out what their officers decide: names, texts, emblems, terms,
 * newcomers, roles and invitations. The handlers that change an existing guild get it from
 * Player.OwnGuild, which refuses anyone whose role is too low. Values from the request then pass
 * through the Set methods, FreeName or Checked, which refuse bad input. Townsfolk's roles are kept
 * in Guild.Roles, but the player's own is in Membership, so handing over a guild touches both.
 */
using static MasterData.GuildMemberRoleType;

namespace Korvane.Services;

/// <summary>Founding a guild and running it.</summary>
static class OfficeHandlers
{
    /// <summary>
    /// Ids of the townsfolk's guilds must stay below this, since guilds are found by id in one
    /// shared list.
    /// </summary>
    const int FirstFoundedId = 1000;
    /// <summary>
    /// Lengths are counted in chars after trimming.
    /// </summary>
    const int LongestName = 20;
    const int LongestMotto = 80;
    const int LongestMessage = 120;

    public static GuildCreateResponse Create(GuildCreateRequest request, Call call)
    {
        var player = call.Player;
        GuildHandlers.CheckThatOneMayJoin(player);
        // A player who founds has no guild yet, so FreeName compares the name with those of all
        // guilds in the list.
        var guild = new Guild { Id = FirstFoundedId + player.NextId(), FoundedAt = call.Now, Name = FreeName(request.name, player) };
        SetEmblem(guild, request.icon_id, request.icon_background_id);
        SetPolicies(guild, request.interaction_policy_id, request.guild_raid_policy_id);
        SetTerms(guild, request.is_request_required, request.min_deck_total_battle_point);
        // Paid after the name, emblem, policies and terms have passed, so that a refusal there
        // costs nothing, and before the guild enters the list.
        call.Ledger.Pay(Goods.SeaGlass(CommonSettingType.create_guild_price.ToValue()));
        player.Guilds.Add(guild);
        // The guild has to be in Guilds by now: Join ends by looking it up there by id to collect
        // what its trees give.
        player.Join(guild, admin, call.Now);
        return new() { guild = Townsfolk.GuildOf(player) };
    }

    /// <summary>
    /// The role is checked before the name, as the left side of the assignment is evaluated first.
    /// English can be returned for any language because Checked stores the same text for both.
    /// </summary>
    public static GuildNameChangeResponse Rename(GuildNameChangeRequest request, Call call) =>
        new() { name = (call.Player.OwnGuild(admin).Name = FreeName(request.name, call.Player)).English };

    public static GuildInviteMessageChangeResponse ChangeMotto(GuildInviteMessageChangeRequest request, Call call) =>
        new() { invite_message = (call.Player.OwnGuild(admin).Motto = Checked(request.invite_message, LongestMotto)).English };

    public static GuildGuildMessageChangeResponse ChangeMessage(GuildGuildMessageChangeRequest request, Call call) => new()
    {
        guild_message = (call.Player.OwnGuild(admin).Message = Checked(request.guild_message, LongestMessage, hasLines: true)).English,
    };

    /// <summary>
    /// No role is named, so any member may look.
    /// </summary>
    public static GuildIconListResponse Emblems(GuildIconListRequest request, Call call) => EmblemsOf(call.Player.OwnGuild());

    public static GuildIconChangeResponse ChangeEmblem(GuildIconChangeRequest request, Call call)
    {
        SetEmblem(call.Player.OwnGuild(admin), request.icon_id, request.icon_background_id);
        return new() { icon_id = request.icon_id, icon_background_id = request.icon_background_id };
    }

    public static GuildPolicyChangeResponse ChangePolicies(GuildPolicyChangeRequest request, Call call)
    {
        SetPolicies(call.Player.OwnGuild(admin), request.interaction_policy_id, request.guild_raid_policy_id);
        return new();
    }

    public static GuildJoinRequestSettingsChangeResponse ChangeTerms(GuildJoinRequestSettingsChangeRequest request, Call call)
    {
        SetTerms(call.Player.OwnGuild(admin), request.is_request_required, request.min_deck_total_battle_point);
        return new()
        {
            is_request_required = request.is_request_required,
            min_deck_total_battle_point = request.min_deck_total_battle_point,
        };
    }

    public static GuildJoinRequestListResponse Requests(GuildJoinRequestListRequest request, Call call)
    {
        // Only the refusal matters here. Knock fills the list for admins alone, so other members
        // see it empty.
        GuildHandlers.Own(call);
        return new()
        {
            join_requests = [..
                from number in call.Player.Membership.Knocking
                let comer = Townsfolk.People.First(person => person.Number == number).AsPlayer(call.Player, call.Now)
                select new GuildGuildJoinRequest
                {
                    About = comer,
                    join_request_id = number,
                    name = comer.Name,
                    rank = comer.Rank,
                    deck_total_battle_point = comer.Presence,
                }],
        };
    }

    public static GuildJoinRequestAcceptResponse Accept(GuildJoinRequestAcceptRequest request, Call call)
    {
        // This checks the role and takes the knock off the list. The request's id is the
        // townsperson's number, which is why it can go straight to Welcome.
        var guild = AnswerKnock(request.join_request_id, call);
        if (!call.Player.HasRoom(guild))
            throw new Refusal(ErrorCodes.OwnGuildFull);
        guild.Welcome(request.join_request_id, call.Now);
        return new();
    }

    public static GuildJoinRequestRejectResponse Reject(GuildJoinRequestRejectRequest request, Call call)
    {
        AnswerKnock(request.join_request_id, call);
        // Knock leaves out those in TurnedAway, so this person is not back within minutes.
        call.Player.Today.TurnedAway.Add(request.join_request_id);
        return new();
    }

    public static GuildPurgeResponse Expel(GuildPurgeRequest request, Call call)
    {
        var guild = call.Player.OwnGuild(admin);
        // Mate gives null for another world or for somebody outside the guild. Mates holds
        // townsfolk only, so players cannot expel themselves this way.
        var mate = call.Mate(request.target_player_id, request.target_world_id) ?? throw new Refusal("Korvane.Guild.TargetNotInGuildError");
        guild.Roles.Remove(mate.Number);
        call.Player.Today.TurnedAway.Add(mate.Number);
        return new() { target_player_id = request.target_player_id, target_world_id = request.target_world_id };
    }

    /// <summary>Who hands over the guild becomes a Mate.</summary>
    public static GuildMemberRoleChangeResponse ChangeRole(GuildMemberRoleChangeRequest request, Call call)
    {
        var (guild, role, own) = (call.Player.OwnGuild(admin), (GuildMemberRoleType)request.target_role, call.Player.Membership);
        var mate = call.Mate(request.target_player_id, request.target_world_id) ?? throw new Refusal("Korvane.Guild.TargetNotInGuildError");
        // A cast from int accepts any number, so this has to come before the role is stored.
        if (!Enum.IsDefined(role))
            throw Refusal.Impossible("There is no such role.");
        guild.Roles[mate.Number] = role;
        // Handing over makes the player an ordinary member, so that there are not two admins. The
        // queue is emptied because AnswerKnock needs an admin. self_role is read afterwards and
        // shows the new role.
        if (role == admin)
        {
            own.Role = member;
            own.Knocking.Clear();
        }
        return new()
        {
            self_role = (int)own.Role,
            target_player_id = request.target_player_id,
            target_world_id = request.target_world_id,
            target_role = request.target_role,
        };
    }

    public static ChatInviteGuildResponse Invite(ChatInviteGuildRequest request, Call call)
    {
        // The one duty here that a sub_admin may also do.
        var (player, guild) = (call.Player, call.Player.OwnGuild(sub_admin));
        if (player.Today.HasInvitedToGuild)
            throw new Refusal("Korvane.Chat.InviteGuildMessageAlreadySentError");
        if (!player.HasRoom(guild))
            throw new Refusal(ErrorCodes.OwnGuildFull);
        // Setting LastKnockAt to default makes the time waited enormous, so the next Knock is
        // limited by the queue alone: three with nobody waiting. Knock runs only for an admin.
        player.Today.HasInvitedToGuild = true;
        // Whoever reads it and has no guild comes at once.
        player.Membership.LastKnockAt = default;
        var words = guild.Motto.English is "" ? new Words("We're looking for Mates.", "なかまを募集しています。") : guild.Motto;
        new ChatChannel(ChatType.all, call).Invite(guild, words.In((LanguageType)request.language));
        return new()
        {
            chat_type = (int)ChatType.all,
            messages = ChatHandlers.HeardSince(request.current_serial_number, ChatType.all, call)
        };
    }

    static Guild AnswerKnock(int number, Call call)
    {
        var guild = call.Player.OwnGuild(admin);
        // Remove both tests and takes away, so a second answer to the same knock is refused.
        return call.Player.Membership.Knocking.Remove(number) ? guild : throw new Refusal("Korvane.Guild.JoinRequestNotFoundError");
    }

    /// <summary>
    /// An emblem is open from the start or once the guild reaches its level: one that requires 5 is
    /// missing at level 4 and listed at 5.
    /// </summary>
    static GuildIconListResponse EmblemsOf(Guild guild) => new()
    {
        icons = [.. Tables.GuildIcon.Where(row => row.IsGivingFromFirst || row.RequiredLevel <= guild.Level).Select(row => row.Id)],
        icon_backgrounds =
            [.. Tables.GuildIconBackground.Where(row => row.IsGivingFromFirst || row.RequiredLevel <= guild.Level).Select(row => row.Id)],
    };

    static void SetEmblem(Guild guild, int iconId, int backgroundId)
    {
        // Measured against the guild's present level, so a founder can pick only what a new guild
        // has.
        var owned = EmblemsOf(guild);
        guild.IconId = owned.icons.Contains(iconId) ? iconId : throw new Refusal("Korvane.Guild.IconNotAvailableError");
        guild.BackgroundId = owned.icon_backgrounds.Contains(backgroundId)
            ? backgroundId
            : throw new Refusal("Korvane.Guild.IconBackgroundNotAvailableError");
    }

    static void SetPolicies(Guild guild, int interactionId, int raidId)
    {
        // 0 is stored as it is, without a lookup; other ids go through the table's row.
        guild.InteractionPolicyId = interactionId == 0 ? 0 : Tables.GuildInteractionPolicy.Row(interactionId).Id;
        guild.RaidPolicyId = raidId == 0 ? 0 : Tables.GuildRaidPolicy.Row(raidId).Id;
    }

    /// <summary>
    /// The right side is evaluated in full before either value is assigned, so a negative minimum
    /// leaves both terms as they were.
    /// </summary>
    static void SetTerms(Guild guild, bool asksFirst, int leastPresence) => (guild.AsksFirst, guild.LeastPresence) =
        (asksFirst, leastPresence >= 0 ? leastPresence : throw Refusal.Impossible("Presence is never negative."));

    static Words FreeName(string wanted, Player player)
    {
        var name = Checked(wanted, LongestName);
        // The player's own guild is left out, so it may keep its name or change just the case.
        // Others count in both languages, ignoring case: "harbour" is taken if a "Harbour" exists.
        var taken = player.Guilds.Where(guild => guild.Id != player.GuildId)
            .SelectMany(guild => new[] { guild.Name.English, guild.Name.Japanese });
        if (taken.Contains(name.English, StringComparer.OrdinalIgnoreCase))
            throw new Refusal("Korvane.Guild.DuplicateNameError");
        return name;
    }

    /// <summary>
    /// Trimming comes first, so twenty letters with spaces around them still pass as a name. With
    /// hasLines a '\n' inside the text is allowed, but other control characters such as '\r' or a
    /// tab are still refused.
    /// </summary>
    static Words Checked(string text, int longest, bool hasLines = false) => text.Trim() switch
    {
        "" => throw new Refusal("Korvane.InputString.WordIsBlankError"),
        var words when words.Length > longest || words.Any(letter => char.IsControl(letter) && !(hasLines && letter == '\n')) =>
            throw new Refusal("Korvane.NgWord.DisabledWordToastError"),
        var words => new(words, words),
    };
}
