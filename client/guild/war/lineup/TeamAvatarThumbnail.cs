/*
 * Draws a unit's picture, bonus mark and gauges. Setup must come first, as it stores the unit that
 * SetCurrentStatus and the tooltip read later. Both status methods end in ShowStatus, and an
 * animated one starts from what the gauges show at that moment, so the starting status has to be
 * set before it.
 */
namespace Pellox.Town.Live.Gvg;

/// <summary>A performer of a team. With a button it tells who that is; its state grey is for one who has bowed out.</summary>
public sealed class TeamAvatarThumbnail : Component
{
    public AvatarThumbnail avatarThumbnail = null!;
    public Node? bestMark;
    public CommonPushButton? tooltipButton;
    public Gauge? hpGauge;
    public Gauge? spGauge;
    public float gaugeSeconds = .3f;

    GvgUnitBase? unit;

    public void Setup(GvgUnitBase shown)
    {
        unit = shown;
        if (shown.Avatar is { } avatar)
            avatarThumbnail.Setup(new AvatarThumbnailModel(avatar));
        bestMark?.SetActive(shown.IsBonus);
        // A GvgUnit starts from BeforeIsAlive, and SetCurrentStatus later puts IsAlive in its
        // place.
        avatarThumbnail.Node.SetState(States.Grey, !(shown is GvgUnit fighter ? fighter.BeforeIsAlive : shown.IsAlive));
    }

    /// <summary>As a team enters: everybody whole.</summary>
    public void SetDefaultStatus() => ShowStatus(isAlive: true, hp: 1, sp: 1, seconds: 0);

    public void SetCurrentStatus(bool isAnimation)
    {
        // Units of another kind are left as they are. Hp 30 of MaxHp 120 gives a gauge share of
        // .25.
        if (unit is GvgUnit fighter)
            ShowStatus(fighter.IsAlive, fighter.Hp / (float)fighter.MaxHp, fighter.Sp / (float)fighter.MaxSp,
                isAnimation ? gaugeSeconds : 0);
    }

    protected override void OnCreated() => tooltipButton?.OnClickUp.AddListener(() =>
    {
        if (unit?.Avatar is { } avatar)
            Broker.Default.Publish(new ActiveDirectTextSettingTooltipMessage(
                avatarThumbnail.Node, $"{avatar.Title} {avatar.Name}",
                LocalizationText.Format("GvgAvatarTooltip-01", unit.TotalBattlePoint)));
    });

    void ShowStatus(bool isAlive, float hp, float sp, float seconds)
    {
        avatarThumbnail.Node.SetState(States.Grey, !isAlive);
        Move(hpGauge, hp);
        Move(spGauge, sp);

        void Move(Gauge? gauge, float share)
        {
            if (gauge is null)
                return;
            // An older tween would go on writing its own values over the new ones.
            Tweens.Kill(gauge);
            if (seconds > 0)
                Tweens.FromTo(gauge, gauge.Value, share, seconds, value => gauge.Value = value);
            else
                gauge.Value = share;
        }
    }
}
