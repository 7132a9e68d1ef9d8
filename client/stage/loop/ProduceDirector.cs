using Korvane.Town.Battle;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Town.Produce;

/// <summary>On the director's broker: the view has come or gone. Without a view, the loop is over.</summary>
public readonly record struct ProduceActive(TownResidentProduceLayer? ResidentProduceLayer, bool IsActive);

/// <summary>Runs the shows one after the other, whether or not anybody watches, from the Town's opening until the next reboot.</summary>
public sealed class ProduceDirector : Component
{
    StateMachine<StateContext>? machine;

    /// <summary>Its own, since a Finale is played back at the same time.</summary>
    public Broker Broker { get; } = new();

    /// <summary>The loop halts before its next request, until the Town opens again.</summary>
    public bool IsStopApiRequest { get; set; }

    public StateEventId LastStateEventId => (StateEventId)(machine?.LastEvent ?? 0);

    public void Setup(BattleSetting battleSetting)
    {
        Clear();
        machine = new(new StateContext(this, battleSetting));
        machine.AddTransition<StartState, ActionState>((int)StateEventId.Action);
        machine.AddTransition<ActionState, ResultState>((int)StateEventId.Result);
        machine.AddTransition<ResultState, StartState>((int)StateEventId.Start);
        machine.SetStartState<StartState>();
    }

    public void Clear()
    {
        Broker.Publish(new ProduceActive(null, IsActive: false));
        StopAllRoutines();
        machine = null;
    }

    protected override void OnCreated()
    {
        Node.SurviveSceneLoads();
        Broker.Default.Subscribe<ToggleRegularlyApiRequest>(message => IsStopApiRequest = message.IsPause).AddTo(this);
        Broker.Default.Subscribe<PreparationRebootMessage>(_ => Clear()).AddTo(this);
    }

    protected override void OnUpdate() => machine?.Tick();

    protected override void OnApplicationFocus(bool hasFocus)
    {
        Log.Info($"{nameof(ProduceDirector)} has the focus: {hasFocus}");
        Broker.Publish(new ProducePause(!hasFocus));
    }
}
