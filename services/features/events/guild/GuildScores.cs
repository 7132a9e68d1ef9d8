namespace Korvane.Services;

/// <summary>What the guilds score in All Hands, in the season that the player has last seen.</summary>
sealed class GuildScores(Player player, RaidGuildEventData row)
{
    const int TownsfolkPointsADay = 220;

    public Player Player => player;
    public RaidGuildEventData Row => row;
    public EventProgress Progress => player.Season.ProgressOf(RaidType.guild_event, row.Id);

    /// <summary>By then the game data may have the dates of a later season, but each is as long as the other.</summary>
    public DateTimeOffset EndsAt => player.Season.StartedAt + (row.EndAt - row.StartAt);

    /// <summary>They stand still at the end.</summary>
    public int PointsOf(int guildId, DateTimeOffset at)
    {
        var played = (at < EndsAt ? at : EndsAt) - player.Season.StartedAt;
        var people = player.Guilds.Where(guild => guild.Id == guildId).SelectMany(guild => guild.People);
        return (int)(people.Sum(person => Engagement.ScoreAfter(played, row.Id, person, TownsfolkPointsADay))
            + (guildId == player.GuildId ? Progress.Points : 0));
    }

    public int RankOf(int guildId, DateTimeOffset at)
    {
        var points = PointsOf(guildId, at);
        return 1 + player.Guilds.Count(guild => PointsOf(guild.Id, at) > points);
    }
}
