/*
 * Draws another player, either as a rival to challenge or as the opponent in a past fight.
 * SetupCommon fills what both kinds of cell share, and each Setup adds its own part and keeps the
 * given row in a field. The button listeners read that field only at the click, so a cell can be
 * set up again for another row and then publishes the message for the new one.
 */
namespace Korvane.Town.Live.Pvp;

/// <summary>Another Skipper in either contest.</summary>
public abstract class PvpPlayerCell : InfiniteGridCell
{
    public Text playerNameText = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public ProfileEmblem profileEmblem = null!;
    public Text playerRankText = null!;
    public Text deckPowerText = null!;

    protected void SetupCommon(IPvpPlayerProfile profile, GameMode gameMode)
    {
        playerNameText.Value = profile.PlayerName;
        profileThumbnail.SetupProfile(profile, gameMode);
        profileEmblem.SetupById(profile.EmblemId);
        playerRankText.Format(profile.Rank);
        deckPowerText.Format(profile.TotalPower);
    }
}

/// <summary>A rival to challenge. Its states are easy and hard.</summary>
public sealed class PvpRivalCell : PvpPlayerCell
{
    public CommonRankingEmblem place = null!;
    public AvatarLargeMask portrait = null!;
    public CommonPushButton battleButton = null!;
    public Text? pointText;

    /// <summary>By how much of the player's Presence a rival may differ and still be an even match.</summary>
    public float evenShare = .1f;

    /// <summary>
    /// Null until Setup has run, which must be before the first click.
    /// </summary>
    IPvpRankingPlayer rival = null!;

    public void Setup(IPvpRankingPlayer player, long ownPower)
    {
        SetupCommon(rival = player, player.GameMode);
        place.Setup(player.Ranking);
        // The portrait is shown only if the master data has a unit with this id; otherwise it is
        // hidden and not set up.
        portrait.Node.SetActive(MasterDataManager.Current.SubUnit.Any(unit => unit.Id == player.ThumbnailId));
        if (portrait.Node.ActiveSelf)
            portrait.Setup(player.ThumbnailId);
        // With a share of .1 and an own power of 1000, rivals below about 900 are easy and those
        // above about 1100 are hard. In between neither state is on.
        Node.SetState("easy", player.TotalPower < ownPower * (1 - evenShare));
        Node.SetState("hard", player.TotalPower > ownPower * (1 + evenShare));
        // Only cup players have points, and a cell may come without this text.
        if (player is PvpExRankingPlayer inCup)
            pointText?.Format(inCup.point, inCup.combo_count, inCup.World?.Name);
    }

    protected override void OnCreated() => battleButton.OnClickUp.AddListener(() =>
        TownBroker.Current.Publish(new BattleRequestMessage(rival.PlayerId, rival.WorldId, rival.Ranking)));
}

/// <summary>A past fight. Its states are home, lost, up and down.</summary>
public sealed class PvpHistoryCell : PvpPlayerCell
{
    public Text battleDateTimeText = null!;
    public Text rankingChangeText = null!;
    public Text changePointText = null!;
    public CommonPushButton replayButton = null!;
    public CommonPushButton resultDetailButton = null!;

    IPvpBattleHistory history = null!;

    public void Setup(IPvpBattleHistory shown)
    {
        SetupCommon(history = shown, shown.GameMode);
        battleDateTimeText.Format(shown.BattleStartedAt);
        // The sign picks the text and the number goes in without it: -3 gives the text for down
        // with a 3.
        rankingChangeText.Value = LocalizationText.Format(
            shown.ChangeRanking switch { > 0 => "pvp.places.up", < 0 => "pvp.places.down", _ => "pvp.places.same" },
            Math.Abs(shown.ChangeRanking));
        // Null for a duel, whose history has no points.
        changePointText.SetOrHide((shown as PvpExBattleHistory)?.change_point);
        // The player was the one attacked.
        Node.SetState("home", !shown.IsBattleAttack);
        Node.SetState("lost", !shown.IsWin);
        // With a change of 0 both this state and the next are off.
        Node.SetState("up", shown.ChangeRanking > 0);
        Node.SetState("down", shown.ChangeRanking < 0);
    }

    protected override void OnCreated()
    {
        replayButton.OnClickUp.AddListener(() => Ask(isResultDetail: false));
        resultDetailButton.OnClickUp.AddListener(() => Ask(isResultDetail: true));
    }

    /// <summary>
    /// Both buttons send the same message but for the flag, by which BasePvpHistoryLayer chooses
    /// between the detail screen and the replay.
    /// </summary>
    void Ask(bool isResultDetail) =>
        TownBroker.Current.Publish(new BattleReplayRequestMessage(history.BattleDetailsId, history.WorldId, isResultDetail));
}
