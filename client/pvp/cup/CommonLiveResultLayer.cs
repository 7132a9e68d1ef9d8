/*
 * Plays the show of a Cup fight's result. When the layer first appears, both casts are filled from
 * BattleResponse and the opening runs; the start button then calls ShowEnding for the winners.
 * ShowEnding notes in isShowWinUser which side is on stage, so that the change button can ask for
 * the other one. Closing hands PopCommonLiveResultProperties to the view beneath, which can tell
 * by that type what was closed.
 */
using Korvane.Common.LiveResult;

namespace Korvane.Common;

public sealed class CommonLiveResultProperties : Properties
{
    public PvpExBattleResponse BattleResponse { get; set; } = null!;
    public PvpExRankingPlayer SelectedPvpRankingPlayer { get; set; } = null!;

    /// <summary>The player has just watched the fight, so the opening is cut short.</summary>
    public bool IsBattlePlay { get; set; }
}

public sealed class PopCommonLiveResultProperties : Properties;

/// <summary>The two casts of a Cup show face each other, and then the winners take their bow. Its states are decided and losers.</summary>
public sealed class CommonLiveResultLayer : ViewLayer<CommonLiveResultProperties>
{
    public LiveResultSide left = null!;
    public LiveResultSide right = null!;
    public LiveResultSide ending = null!;
    public Timeline opening = null!;
    public Timeline bow = null!;
    public Particles winParticle = null!;
    public CommonPushButton startButton = null!;
    public CommonPushButton changeUserButton = null!;
    public CommonPushButton closeButton = null!;
    public float skippedOpeningSpeed = 3;

    bool isShowWinUser;

    BattleBattleResult Result => Properties.BattleResponse.RealtimeBattleResult;
    /// <summary>
    /// Built from Result on first use and then kept, as UnitsOf looks up damage here for each unit.
    /// </summary>
    UnitActivity Activity => field ??= new(Result);

    protected override void OnLayerAppearOnce()
    {
        startButton.OnClickUp.AddListener(() => ShowEnding(isWinner: true));
        changeUserButton.OnClickUp.AddListener(() => ShowEnding(!isShowWinUser));
        closeButton.OnClickUp.AddListener(() => CloseView(new PopCommonLiveResultProperties()));
        left.Setup(null, UnitsOf(Result.attack_unit_deck));
        right.Setup(Properties.SelectedPvpRankingPlayer, UnitsOf(Result.defense_unit_deck));
        opening.Speed = Properties.IsBattlePlay ? skippedOpeningSpeed : 1;
        TimelinePlayer.PlayEffect(opening);
    }

    void ShowEnding(bool isWinner)
    {
        // The attack deck counts as the player's own. After a defeat IsWin is false: the winners
        // (true == false) are the rival's cast, and the losers (false == false) are the player's.
        var isOwn = (isShowWinUser = isWinner) == Result.IsWin;
        Node.SetState("decided", true);
        Node.SetState("losers", !isWinner);
        // Sorted by damage, so the first place goes to the unit that dealt the most.
        ending.Setup(
            isOwn ? null : Properties.SelectedPvpRankingPlayer,
            [.. UnitsOf(isOwn ? Result.attack_unit_deck : Result.defense_unit_deck).OrderByDescending(unit => unit.DealDamage)],
            isWinner ? AvatarLargeMask.FaceType.Happy : AvatarLargeMask.FaceType.Sad);
        TimelinePlayer.PlayEffect(bow);
        if (isWinner)
            winParticle.Play();
        else
            winParticle.StopEmitting();
    }

    /// <summary>
    /// Forward units come before reserves, and a unit without recorded activity counts as 0 damage.
    /// </summary>
    LiveResultUnit[] UnitsOf(BattleUnitDeck deck) => [.. deck.forward_units.Concat(deck.reserve_units)
        .Select(unit => new LiveResultUnit(Activity.Units.GetValueOrDefault(unit.uuid)?[ActivityType.DealDamage] ?? 0, unit.unit_id))];
}
