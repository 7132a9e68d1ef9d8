/*
 * ApplyBattleSpeed writes the stored preference together with Time.Scale, the label and the state.
 * Hiding the button resets only Time.Scale, so the preference survives and OnEnabled can apply it
 * again.
 */
namespace Korvane.Town.Battle;

/// <summary>Scales the time of the whole game for as long as it is showing. It holds the state "on" above the usual speed.</summary>
public sealed class SpeedButton : Component
{
    public CommonPushButton speedButton = null!;

    bool isSetUp;

    public void Setup()
    {
        // Set before the node is activated, so that OnEnabled may already apply the speed; the
        // call below serves a node that was active before.
        isSetUp = true;
        Node.SetActive(true);
        ApplyBattleSpeed(BattlePreferences.BattleSpeed);
    }

    /// <summary>
    /// Goes round from Normal to Two to Four and back; another value is applied unchanged.
    /// </summary>
    public void OnClickSpeed() => ApplyBattleSpeed(BattlePreferences.BattleSpeed switch
    {
        BattleSpeed.Normal => BattleSpeed.Two,
        BattleSpeed.Two => BattleSpeed.Four,
        BattleSpeed.Four => BattleSpeed.Normal,
        var unknown => unknown,
    });

    public void ApplyBattleSpeed(BattleSpeed speed)
    {
        (Time.Scale, BattlePreferences.BattleSpeed) = (speed.ToValue(), speed);
        speedButton.LabelText = LocalizationText.Format("battle.speed", speed.ToValue());
        Node.SetState(States.On, speed.ToValue() > 1);
    }

    protected override void OnCreated() => speedButton.OnClickUp.AddListener(OnClickSpeed);

    protected override void OnEnabled()
    {
        if (isSetUp)
            ApplyBattleSpeed(BattlePreferences.BattleSpeed);
    }

    protected override void OnDisabled() => Time.Scale = 1;
}
