namespace Korvane.Town.Live.GameEvent;

/// <summary>Whether the battles of events are watched. Every screen that has the switch shows the one setting.</summary>
public sealed class BattlePlaySwitch : Component
{
    public CommonPushButton button = null!;

    protected override void OnCreated() => button.OnClickUp.AddListener(() => GameEventBattlePlaySettings.SetIsOn(button.IsOn));

    protected override void OnEnabled() => button.SetStateOn(GameEventBattlePlaySettings.IsOn, isIgnoreEvent: true);
}
