/*
 * Sets up the lesson dialog and ties its buttons to lessons, batches and breakthroughs. Setup is
 * the common starting point: it takes the unit's record and the seeds, builds a fresh simulation
 * and applies the display mode. Lessons then move lessonUnit ahead of unit until a report is
 * answered and Setup runs again. On closing, counted lessons are reported and pending work is
 * awaited before the view goes.
 */
namespace Korvane.Town.Member.Lesson;

/// <summary>The rehearsals of one performer and, at the full level, their Top Billing. Its state is named after the display mode.</summary>
public sealed partial class TownMemberLessonDialogLayer : ViewLayer<TownMemberLessonDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public MemberProfileTraining memberProfile = null!;
    public LessonLadder ladder = null!;
    public BillingStars billing = null!;
    [Below] public List<LessonItem> items = [];
    public LessonBatchResultToast batchResultToast = null!;
    public float voiceDelayDuration = 1;
    public float requestCoolDownSeconds = 0.3f;
    public string insufficientLocalization = "";

    /// <summary>
    /// Keyed by item id and kept in the order of the seeds, which is the order a batch receives
    /// them in.
    /// </summary>
    readonly OrderedDictionary<int, LessonExecutionModel> executionModels = [];
    /// <summary>
    /// A single object for the whole visit, so a lesson noted before a later Setup still reaches
    /// the screen below.
    /// </summary>
    readonly TownMemberLessonDialogExitProperties exitProperties = new();

    /// <summary>From a report or a breakthrough until the screen stands on the answer.</summary>
    readonly Holders requesting = new();

    /// <summary>
    /// The record as the server last gave it. lessonUnit is the simulation built on it and may be
    /// ahead.
    /// </summary>
    UnitPlayerSubUnit unit = null!;
    LessonPlayerSubUnit lessonUnit = null!;
    IDisposable? levelUpVoice;
    bool isClosed;

    /// <summary>The simulation is a level ahead of the server.</summary>
    bool IsStarLevelUp => lessonUnit.StarLevel > unit.character.star_level;

    protected override void InitializeOnce()
    {
        foreach (var item in items)
        {
            item.holdButton.OnClicked.AddListener(() => OnClicked(item));
            item.holdButton.OnHold.AddListener(() => OnHold(item));
            item.holdButton.OnReleased.AddListener(OnReleased);
            // A press that is broken off counts as a release, or a level gained during the hold
            // would wait unreported.
            item.holdButton.Button.OnClickCancel.AddListener(OnReleased);
        }
        dialog.OnAnswer(ButtonType.Normal1, Breakthrough);
        dialog.OnAnswer(ButtonType.Normal2, () => OnClickBatch(isOneLevelUp: true));
        dialog.OnAnswer(ButtonType.Normal3, () => OnClickBatch(isOneLevelUp: false));
        dialog.OnClosed.AddListener(() => RoutineRunner.Run(Close(), this));
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => RefreshCost()).AddTo(this);
    }

    protected override void OnLayerAppearOnce()
    {
        if (Properties.Unit is null)
        {
            // Leaves before Setup, which would fill neither unit nor lessonUnit without a record.
            CloseViewWhenOnTop();
            return;
        }
        Setup(Properties.LessonSeeds);
        dialog.Open();
    }

    protected override void OnLayerAppear() => RefreshCost();

    protected override void OnLayerResumeFrom(string viewName, Properties? properties)
    {
        // Other returns, such as the one from the breakthrough show, do not match and start
        // nothing.
        if (properties is PopLessonBatchConfirmProperties { IsExecution: true } answer)
            LessonBatch(answer.IsOneLevelUp);
    }

    void Setup(UnitLessonSeed[] seeds)
    {
        if (isClosed || Properties.Unit is not { } record)
            return;
        (unit, lessonUnit, Properties.LessonSeeds) = (record, new(record), seeds);
        // Cleared first, or an item missing from the new seeds would keep its counted lessons and
        // be reported twice.
        executionModels.Clear();
        foreach (var seed in seeds)
            executionModels[seed.item_id] = new(seed);
        memberProfile.Setup(unit);
        SetupItems();
        ladder.Setup(lessonUnit);
        ApplyDisplayMode();
    }

    void SetupItems()
    {
        var rows = MasterDataManager.Current.ConsumableItem.Where(row => row.EffectType == ConsumableItemEffectType.enhance_sub_unit)
            .OrderBy(row => row.Order).ToList();
        if (rows.Count != items.Count)
            Log.ErrorOnce($"消費可能アイテムのデータ数({rows.Count})がUI数({items.Count})と一致していません");
        // Cells and rows are paired by position. With 4 rows and 3 cells the last row is not
        // shown; with 2 rows the third cell is hidden.
        foreach (var (index, item) in items.Index())
        {
            item.Node.SetActive(index < rows.Count);
            if (index < rows.Count)
                item.Setup(rows[index]);
        }
    }

    void ApplyDisplayMode()
    {
        var mode = Properties.DisplayMode = lessonUnit.DisplayMode;
        Node.SetStateOf(mode);
        billing.Setup(lessonUnit.Breakthrough, lessonUnit.MaxBreakthrough, isNextInReach: mode == DisplayMode.Breakthrough);
        // Whether the button can be pressed depends on the mode alone; the cost only colours it,
        // so a press without enough items still gets the toast.
        dialog.GetCommonDialogButton(ButtonType.Normal1)!.IsInteractable = mode == DisplayMode.Breakthrough;
        dialog.SetButtonInteractableColorByType(ButtonType.Normal2, HasAnyItem);
        dialog.SetButtonInteractableColorByType(ButtonType.Normal3, HasAnyItem);
        if (mode == DisplayMode.Breakthrough)
            SetupDisplayModeBreakthrough();
        else
        {
            preview.Setup(unit);
            Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        }
    }

    /// <summary>Points that did not make a level are reported now, before the screen below reads the unit again.</summary>
    IEnumerator Close()
    {
        // Set before anything else, since from here on UseItem and Setup must refuse and a wait on
        // the batch toast must end.
        isClosed = true;
        Broker.Default.Publish(new ActiveWalletBar(IsActive: false));
        // With a report already under way there is nothing to add; the wait below covers it.
        if (!requesting.Any && executionModels.Values.Any(model => model.ExecutionCount > 0))
            RequestExecution(batchResult: null);
        yield return Wait.While(() => requesting.Any);
        CloseView(exitProperties);
    }
}
