/*
 * Shows the player's own profile, deck and place. There is one Setup for the record of each
 * contest; both leave profile and deck to SetupCommon and get the wording of the place from
 * PlaceText. SetupRankingAndPoint can also be called alone to renew just the place and points.
 */
namespace Korvane.Town.Live.Pvp;

/// <summary>The player's own standing in either contest.</summary>
public sealed class PvpPlayerStatus : Component
{
    public ProfileThumbnail profileThumbnail = null!;
    public ProfileEmblem emblem = null!;
    public Text playerNameText = null!;
    public Text playerRankText = null!;
    public Text deckNameText = null!;
    public Text deckPowerText = null!;
    public Text rankingText = null!;
    public Text? rankingPointText;

    /// <summary>
    /// A place below 1 means none, and only then does the type matter: unranked has its own text,
    /// and the others read as not joined.
    /// </summary>
    public static string PlaceText(int ranking, PvpRankingType type = PvpRankingType.unparticipated) => ranking > 0
        ? LocalizationText.Format("CommonGlobalMenuLayer-03", ranking)
        : LocalizationText.Get(type == PvpRankingType.unranked ? "Unranked" : "NotJoined");

    public void Setup(PvpPvpPlayer own)
    {
        SetupCommon(GameMode.pvp_attack, own.deck_name, own.attack_deck_total_battle_point);
        // The number counts only for a ranked player. Otherwise 0 is passed, so that PlaceText
        // goes by the type.
        rankingText.Value = PlaceText(own.RankingType == PvpRankingType.ranked ? own.ranking : 0, own.RankingType);
    }

    public void Setup(PvpExPvpExPlayer own)
    {
        SetupCommon(GameMode.pvp_ex_attack, own.deck_name, own.attack_deck_total_battle_point);
        SetupRankingAndPoint(own.ranking, own.point);
    }

    public void SetupRankingAndPoint(int ranking, int point)
    {
        rankingText.Value = PlaceText(ranking);
        // Without a place the points are not shown, even if there are some.
        rankingPointText?.Value = ranking < 1 ? LocalizationText.Get("ranking.no_place") : LocalizationText.Format("pvp.points", point);
    }

    void SetupCommon(GameMode gameMode, string deckName, long power)
    {
        // Name, rank and emblem come from the stored player, while deck and power come from the
        // contest's record.
        var player = EntityRepository.Get<PlayerEntity>().Player;
        profileThumbnail.SetupMyIcon(gameMode);
        profileThumbnail.SetupMyIconFrame();
        emblem.SetupById(player.emblem_id);
        (playerNameText.Value, deckNameText.Value) = (player.name, deckName);
        playerRankText.Format(player.rank);
        deckPowerText.Format(power);
    }
}
