/*
 * Loads a recorded battle and its model of events, then runs them through a state machine that
 * goes from start to action to result. A subclass calls Play with the names of the two files; the
 * machine is built once both have arrived, and OnUpdate ticks it from then on. The states call
 * back into SetStart, OnEnterAction and SetResult, which subclasses extend. Leaving is up to an
 * Exit event in the model, which ends in HandOver.
 */
using Korvane.Town.Battle;
using Korvane.Town.Produce;
using static Korvane.Town.Battle.Constants;

namespace Korvane.Tutorial.Produce;

/// <summary>Plays a recorded fight with the events of a model, and hands over to the next step. It holds "ended" at the result.</summary>
public abstract class TutorialBattleLayerBase : BattleLayerBase
{
    public ResultEffect resultEffect = null!;

    /// <summary>The curtain, which stays down until the figures are there.</summary>
    public Tween filter = null!;

    public int stageId = 1;

    StateMachine<TutorialStateContext>? fsm;

    /// <summary>Between this screen and its playback only.</summary>
    public Broker Broker { get; } = new();

    /// <summary>
    /// Built on first use and then kept, so the states share one sequence. Its callback runs when
    /// an Exit event is reached, not when a list merely runs out.
    /// </summary>
    public TutorialEventSequence TutorialEventSequence => field ??= new(HandOver);
    public bool IsOnTop => View is { IsTopView: true } && ViewDirector.IsIdle;

    protected static TutorialManager Tutorial => TutorialManager.Current;
    protected static int FeaturedUnitId => TutorialUtility.GetFirstUnit()?.Id ?? 0;

    protected ProduceStageData? ProduceStage => MasterDataManager.Current.ProduceStage.FirstOrDefaultWithErrorLog(stageId);

    protected abstract GameMode Mode { get; }

    public void RaiseFilter() => filter.PlayForward();

    public virtual void SetStart(int[] useCharacterIds) => startEffect.Play(Mode, useCharacterIds);

    public virtual void OnEnterAction() { }

    public virtual void SetResult(IBattleResult result, ProduceReward reward) => Node.SetState("ended", true);

    protected override void OnLayerEnter()
    {
        Properties.BgResourceId = ProduceStage?.StageResourceId ?? 0;
        base.OnLayerEnter();
        Engine.Broker.Default.Publish(new ActiveBackgroundMessage(IsActive: false));
    }

    /// <summary>
    /// There is no machine until both files are loaded, and none at all if one is missing, so the
    /// ticks before that do nothing.
    /// </summary>
    protected override void OnUpdate() => fsm?.Tick();

    /// <summary>Both are named after steps.</summary>
    protected void Play(TutorialStepType battleDataName, TutorialStepType modelName, bool isSkip = false) =>
        RoutineRunner.Run(LoadData($"{battleDataName}", $"{modelName}", isSkip), this);

    static void HandOver()
    {
        // The step decides where to go, so the model must have set it before its Exit event. Two
        // steps move on and clear the way with Replace from index 0; at any other step this view
        // is just popped.
        switch (Tutorial.CurrentStep)
        {
            case TutorialStepType.DemoProduce:
                Tutorial.Report(TutorialLogPassingPointType.DemoProduce, EventStatus.TutorialDemoProduce);
                Tutorial.SetStep(TutorialStepType.AfterDemoProduce);
                ViewDirector.Replace(0, "TutorialAfterDemoProduce");
                break;
            case TutorialStepType.EquipmentAdv:
                Tutorial.SetStep(TutorialStepType.EquipmentMember);
                ViewDirector.Replace(0, "TutorialMember");
                break;
            default:
                ViewDirector.Pop();
                break;
        }
    }

    IEnumerator LoadData(string battleDataName, string modelName, bool isSkip)
    {
        var battlePath = ResourcePaths.Format(PathType.TutorialProduceBattle, battleDataName, Locale.Current.LanguageShort);
        var modelPath = ResourcePaths.Format(PathType.TutorialProduceModel, modelName);
        // Both loads are requested before either is waited for, so the second need not wait for
        // the first to end.
        var (battle, model) = (AssetBundleSpawner.LoadAsync<string>(battlePath), AssetBundleSpawner.LoadAsync<string>(modelPath));
        yield return battle;
        yield return model;
        if (battle.Result is not { } battleJson || model.Result is not { } modelJson)
        {
            Engine.Log.Warning(battle.Result is null ? $"LoadBattleData : {battlePath}" : $"LoadModelError : {modelPath}");
            // The dialog waits until the scene transition has finished loading. The routine then
            // ends with fsm still null, so no fight starts. If both files are missing, only the
            // battle's path is logged.
            yield return Wait.Until(() => !SceneTransition.IsCurrentLoading());
            ComponentLocator.Get<AppTasksSupervisor>().OpenRebootDialog(LocalizationText.Get("firstday.broken"));
            yield break;
        }

        // The recording's format follows the Mode of the subclass, so a file made for the other
        // mode must not be given the name that is loaded here.
        var data = Mode == GameMode.stage
            ? PlaybackStageBattleData.CreateFromJson(battleJson)
            : PlaybackBattleData.CreateFromJson(battleJson);
        fsm = new(new(this, TutorialModel.CreateFromJson(modelJson), isSkip)
        {
            IsPlayerAttack = true, BattleLayerBase = this, BattleResult = data.BattleResult, Reward = data.Reward,
        });
        // No transition leads out of the result state or back to an earlier one. A new state needs
        // its own line here before a Send can reach it.
        fsm.AddTransition<TutorialStartState, TutorialActionState>((int)StateEventId.Action);
        fsm.AddTransition<TutorialActionState, TutorialResultState>((int)StateEventId.Result);
        fsm.SetStartState<TutorialStartState>();
    }
}
