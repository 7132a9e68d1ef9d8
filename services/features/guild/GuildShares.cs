namespace Korvane.Services;

static class GuildShares
{
    const int CatchesADay = 2;

    public static void Share(PlayerInitializeResponse response, Call call)
    {
        var player = call.Player;
        var canFish = player.GuildId != 0 && player.HasUnlocked(PlayerRankBonusType.unlock_guild_raid);
        response.guild = Townsfolk.GuildOf(player);
        response.is_open_backstage = player.GuildId != 0;
        response.guild_raid = new() { can_join_battle = canFish, remaining_challenge_count = CatchesADay };
        var festival = Festival.Today(call);
        (response.gvg_schedule, response.gvg_tour_status) = (festival.schedule, festival.tour_status);
        response.is_gvg_participant = festival.is_gvg_participant;
    }
}
