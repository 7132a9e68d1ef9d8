/*
 * Lets the card be drawn from PlayerPlayer or PlayerPlayerForProfile without knowing which it has.
 * Unlike IOtherPlayerProfile it gives no defaults, so an implementer must supply each member.
 */
namespace Korvane.Network.Apis;

/// <summary>What the profile card shows, of oneself or of another player.</summary>
public interface IPlayerProfile
{
    string PlayerName { get; }
    string Description { get; }
    int ProfileSubUnitId { get; }
    int FrameId { get; }
    PlayerProfileDisplayItem DisplayInformation { get; }
    PlayerProfileDisplaySetting DisplaySetting { get; }
    long TotalPower { get; }
    int Rank { get; }
    int ThumbnailId { get; }
    int ThumbnailFrameId { get; }
    int EmblemId { get; }
    int SubEmblemId { get; }
    /// <summary>
    /// Null when no league was found, so a reader has to check it first.
    /// </summary>
    MultiPvpLeagueData? MultiPvpLeague { get; }
    int MultiPvpRanking { get; }
    string PlayerId { get; }
    int WorldId { get; }
}
