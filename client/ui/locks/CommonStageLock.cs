namespace Pellox.Common;

public readonly record struct UpdateLockUIMessage(Component Publisher, bool IsLock);

/// <summary>The stage screen has appeared, so unlocks that waited for it may show.</summary>
public readonly record struct UnlockFunctionMessage;

/// <summary>
/// Lies over a function and holds its parent in the states locked and tagged until the player has cleared the stage that opens it.
/// What was once open on this device stays open.
/// </summary>
public sealed class CommonStageLock : Component
{
    static readonly PrefsRecord<UnlockedList> Unlocked = new(() => PlayerPrefsKeys.UnlockFunctions);
    static readonly HashSet<int> DelayStandby = [];

    public string lockKey = "";
    public bool isDisableBackKey;
    public CommonPushButton button = null!;
    public Text? stageText;

    /// <summary>Dims a function that has no locked look of its own.</summary>
    public ColorAmount? colorAmount;

    bool isLocked;

    static CommonStageLock() => MainLoop.Resetting += Clear;

    public ColorAmount? ColorAmount => colorAmount;

    static int ClearedStage => EntityRepository.GetOrNull<ProduceEntity>()?.ClearedMaxStageNumber ?? 0;

    /// <summary>Also true for a function whose lock still waits to be lifted on the stage screen.</summary>
    public static bool IsUnlocked(string lockKey)
    {
        if (Find(lockKey) is not { } row)
            return false;
        if (ClearedStage >= row.ClearStageNumber)
            SaveUnlocked(row.Id);
        return IsSaved(row);
    }

    /// <summary>For a link that has no lock of its own. If the function is still shut, a toast says what opens it.</summary>
    public static bool Admits(Component sender, string lockKey)
    {
        var stage = GetUnlockStageNumber(lockKey);
        if (stage == 0 || IsUnlocked(lockKey))
            return true;
        sender.ShowLocalizationFormatToast("CommonStageLock-LockToast", StageName(stage));
        return false;
    }

    public static int GetUnlockStageNumber(string lockKey) => Find(lockKey)?.ClearStageNumber ?? 0;

    /// <summary>A stage as the player knows it.</summary>
    public static string StageName(int number) =>
        MasterDataManager.Current.ProduceStage.FirstWith(stage => stage.Number, number)?.Name
        ?? LocalizationText.Format("lock.stage", number);

    public static void Clear() => DelayStandby.Clear();

    protected override void OnCreated()
    {
        if (Find(lockKey) is not { } row)
            return;
        if (IsSaved(row))
        {
            Show(isLock: false);
            return;
        }
        var stageName = StageName(row.ClearStageNumber);
        stageText?.Value = stageName;
        button.OnClickUp.Subscribe(_ => this.ShowLocalizationFormatToast("CommonStageLock-LockToast", stageName)).AddTo(this);
        Broker.Default.Subscribe<UpdatePlayerEntityMessage>(_ => FollowProgress(row)).AddTo(this);
        Broker.Default.Subscribe<UnlockFunctionMessage>(_ => DelayedUnlock(row)).AddTo(this);
        Broker.Default.Subscribe<PreparationRebootMessage>(_ => Clear()).AddTo(this);
        Show(isLock: true);
        FollowProgress(row);
    }

    protected override void OnEnabled() => MarkParent();

    protected override void OnLateUpdate()
    {
        if (isLocked && colorAmount is { } tint && tint.Amount != tint.DefaultAmount)
            tint.SetAmount();
    }

    // Some screens show one thing after another in the same place, and only some of those are shut.
    protected override void OnDisabled() => MarkParent();

    protected override void OnDestroyed()
    {
        if (isLocked && isDisableBackKey)
            Broker.Default.Publish(new BackButtonSuppressMessage(this, false));
    }

    void FollowProgress(FunctionUnlockData row)
    {
        if (!isLocked || ClearedStage < row.ClearStageNumber)
            return;
        if (row.IsDelayed && ClearedStage == row.ClearStageNumber)
        {
            DelayStandby.Add(row.Id);
            return;
        }
        SaveUnlocked(row.Id);
        Show(isLock: false);
    }

    void DelayedUnlock(FunctionUnlockData row)
    {
        foreach (var id in DelayStandby)
            SaveUnlocked(id);
        DelayStandby.Clear();
        if (isLocked && IsSaved(row))
            Show(isLock: false);
    }

    void Show(bool isLock)
    {
        isLocked = isLock;
        Node.SetActive(isLock);
        MarkParent();
        colorAmount?.SetAmount(isLock ? colorAmount.DefaultAmount : 1);
        Broker.Default.Publish(new UpdateLockUIMessage(this, isLock));
        if (isDisableBackKey)
            Broker.Default.Publish(new BackButtonSuppressMessage(this, isLock));
    }

    void MarkParent()
    {
        var stands = isLocked && Node.ActiveSelf;
        Node.Parent?.SetState(States.Locked, stands);
        Node.Parent?.SetState("tagged", stands);
    }

    static FunctionUnlockData? Find(string lockKey)
    {
        var row = MasterDataManager.Current.FunctionUnlock.FirstOrDefault(row => row.LockKey == lockKey);
        if (row is null)
            Log.Error($"機能解放用LockKeyが見つかりません: {lockKey}");
        return row;
    }

    static bool IsSaved(FunctionUnlockData row) => Unlocked.Value.unlockedList.Contains(row.Id);

    static void SaveUnlocked(int id)
    {
        if (Unlocked.Value.unlockedList.Contains(id))
            return;
        Unlocked.Value.unlockedList.Add(id);
        Unlocked.Save();
    }

    public sealed class UnlockedList
    {
        public List<int> unlockedList = [];
    }
}
