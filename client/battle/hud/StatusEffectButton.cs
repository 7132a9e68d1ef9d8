/*
 * A click flips the stored preference, which is the only state here, and UpdateUI draws the button
 * from it, also each time the button is enabled.
 */
namespace Korvane.Town.Battle;

/// <summary>Shows or hides the icons of states below the figures.</summary>
public sealed class StatusEffectButton : Component
{
    public CommonPushButton button = null!;

    public void UpdateUI() => button.SetStateOn(BattlePreferences.ShowsStatusIcons, isIgnoreEvent: true);

    public void OnClick()
    {
        BattlePreferences.StatusEffectButtonState =
            BattlePreferences.ShowsStatusIcons ? BattleStatusEffectButtonState.Disable : BattleStatusEffectButtonState.Enable;
        UpdateUI();
        // Published last, so that a listener already reads the new preference.
        Broker.Default.Publish(new ClickStatusEffectButton());
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(OnClick);

    protected override void OnEnabled() => UpdateUI();
}
