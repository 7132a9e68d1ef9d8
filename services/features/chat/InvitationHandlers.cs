namespace Korvane.Services;

/// <summary>What the invitations in the chat lead to.</summary>
static class InvitationHandlers
{
    const int FullGuildId = 2;

    static readonly TimeSpan RoomLife = TimeSpan.FromMinutes(15);

    public static GuildJoinResponse Join(GuildJoinRequest request, Call call)
    {
        var player = call.Player;
        if (Townsfolk.Guilds.All(guild => guild.Id != request.guild_id) || !player.HasUnlocked(PlayerRankBonusType.unlock_guild))
            throw Refusal.Impossible($"The player cannot join guild {request.guild_id}.");
        if (player.GuildId != 0)
            throw new Refusal("Korvane.Guild.GuildAlreadyJoinedError");
        if (request.guild_id == FullGuildId)
            throw new Refusal("Korvane.Guild.FullGuildError");
        player.GuildId = (int)request.guild_id;
        return new() { guild = Townsfolk.GuildOf(player), guild_id_selected = request.guild_id, is_join_guild = true };
    }

    /// <summary>A room that is no more has the id 0.</summary>
    public static GameEventRaidBossRoomGetResponse GetRoom(GameEventRaidBossRoomGetRequest request, Call call)
    {
        var invitation = ChatHandlers.Heard(ChatType.all, call).FirstOrDefault(message => message.raid_info is { raid_room_id: > 0 } room
            && room.raid_room_id == request.room_id && room.raid_room_key == request.room_key);
        if (invitation is null || call.Now - DateTimeOffset.Parse(invitation.sent_at) > RoomLife)
            return new();
        var owner = Townsfolk.Find(invitation.sender.sender_id)!.AsPlayer(call.Player, call.Now);
        var presence = invitation.raid_info.required_minimum_deck_total_battle_point;
        return new()
        {
            room = new()
            {
                room_id = request.room_id,
                room_key = request.room_key,
                condition = new() { required_minimum_deck_total_battle_point = presence },
                members =
                [
                    new()
                    {
                        player_id = owner.Id,
                        player_name = owner.Name,
                        player_rank = owner.Rank,
                        world_id = owner.WorldId,
                        is_owner = true,
                        joined_at = invitation.sent_at,
                        deck_total_battle_point = owner.Presence,
                        emblem_id = owner.Profile.EmblemId,
                        profile_icon_id = owner.Profile.IconId,
                        profile_icon_frame_id = owner.Profile.IconFrameId,
                    },
                ],
            },
        };
    }
}
