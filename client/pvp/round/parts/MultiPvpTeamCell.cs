/*
 * Draws one team model in a list: its player, units, stamina, result and time until arrival. Setup
 * stores the model first, because the unit cells, the countdown and the button handlers all read
 * it from the field. After that OnUpdate redraws only the countdown, once a second until the team
 * arrives. Clicks go out as messages on TownBroker, except that a release with an obstacle is
 * answered with a toast.
 */
namespace Korvane.Town.MultiPvp;

/// <summary>A team in a list. Its states are own, won, lost, nobody and soon.</summary>
public sealed class MultiPvpTeamCell : InfiniteGridCell
{
    public MultiPvpPlayerEmblem emblem = null!;
    public Text playerNameText = null!;
    public Text noteText = null!;
    [Below] public List<MultiPvpUnitCell> units = [];
    public Text comboCountText = null!;
    public Text remainingArrivalTimeText = null!;
    public Meter staminaGauge = null!;
    public CommonPushButton releaseButton = null!;
    public CommonPushButton? cellButton;
    public float alertTimeSeconds = 30;

    MultiPvpTeamCellModel? model;
    /// <summary>
    /// The Unix second at which the clock was last drawn. OnUpdate compares with it to skip the
    /// other frames of that second.
    /// </summary>
    long shownSecond;

    public void Setup(MultiPvpTeamCellModel team)
    {
        var isLiveAndOwn = (model = team) is { IsMySelf: true, IsHistory: false };
        // Hides the units and power of another player's live attackers when the season asks for
        // it. A team with a Stamina value is exempt, so the first visitor becomes visible once it
        // has arrived.
        var isUnknown = LampRound.Round.CurrentSeason is { IsOtherUnitInfoHide: true }
            && team is { IsAttack: true, IsHistory: false, IsMySelf: false, Stamina: null };
        emblem.Setup(team.Player);
        playerNameText.Value = team.PlayerName;
        noteText.Format(team.PlayerRank, isUnknown ? "?" : team.TotalPower);
        // A cell beyond the team's last unit gets null and is hidden: three units in five cells
        // leave the last two off.
        foreach (var (index, cell) in units.Index())
            SetupUnit(cell, team.Units.ElementAtOrDefault(index), isLiveAndOwn, isUnknown);
        comboCountText.SetOrHide(team.ComboCount > 0 ? team.ComboCount : null);
        staminaGauge.Node.SetActive(team.Stamina is not null);
        staminaGauge.Setup(team.Stamina ?? 0, MultiPvpSettingType.max_stamina.ToValue());
        releaseButton.Node.SetActive(isLiveAndOwn && !team.IsAttack);
        // Reads ActiveSelf, so it has to follow the line that sets it. The obstacle is looked up
        // only if the button is visible.
        releaseButton.SetColor(!releaseButton.Node.ActiveSelf || team.ReleaseObstacle is null);
        Node.SetState("own", team.IsMySelf);
        // IsWin is null for a team without a result, and then both won and lost are off.
        Node.SetState("won", team.IsWin == true);
        Node.SetState("lost", team.IsWin == false);
        Node.SetState("nobody", team.Units is []);
        UpdateCountdown();
    }

    /// <param name="actingIndex">Null while it is nobody's turn.</param>
    public void MarkActing(int? actingIndex)
    {
        // A null index equals no cell's index, so it clears the mark from all of them.
        foreach (var (index, cell) in units.Index())
            cell.Node.SetState("acting", index == actingIndex);
    }

    protected override void OnCreated()
    {
        cellButton?.OnClickUp.AddListener(() => TownBroker.Current.Publish(new MultiPvpClickTeamCellMessage(model!.IsAttack)));
        releaseButton.OnClickUp.AddListener(() =>
        {
            // The obstacle is worked out anew at the click, since time may have passed since Setup
            // chose the colour.
            if (model!.ReleaseObstacle is { } reason)
                this.ShowLocalizedToast(reason);
            else
                TownBroker.Current.Publish(new MultiPvpClickReleaseTeamMessage(model));
        });
    }

    protected override void OnUpdate()
    {
        if (model is not null && remainingArrivalTimeText.Node.ActiveSelf && ServerDateTime.Now.ToUnixTimeSeconds() != shownSecond)
            UpdateCountdown();
    }

    void SetupUnit(MultiPvpUnitCell cell, MultiPvpAvatarThumbnailModel? unit, bool showsOil, bool isUnknown)
    {
        cell.Node.SetActive(unit is not null);
        if (unit is null)
            return;
        var oil = showsOil ? LampRound.Map.GetUnit(unit.PlayerSubUnitId)?.useable_count : null;
        cell.Setup(unit.Thumbnail, unit.HasElementBonus(model!.Site), oil, isUnknown);
        // An unknown unit gets a null handler, which also drops the one left by a team shown
        // earlier in this cell.
        cell.OnClick = isUnknown ? null : () => Broker.Default.Publish(
            new ActiveDirectTextSettingTooltipMessage(cell.Node, unit.Name, LocalizationText.Format("UnitPowerFormat", unit.TotalPower)));
    }

    void UpdateCountdown()
    {
        var left = MultiPvpUtility.GetRemainingTimeSpanUntilArrival(model!.ArrivalScheduleAt);
        shownSecond = ServerDateTime.Now.ToUnixTimeSeconds();
        remainingArrivalTimeText.Node.SetActive(!model.IsArrival);
        remainingArrivalTimeText.ShowClock(left);
        // With the default of 30, the state is on at 30 seconds left and off at 31.
        Node.SetState("soon", left.TotalSeconds <= alertTimeSeconds);
    }
}
