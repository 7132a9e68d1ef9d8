using Korvane.Common;

namespace Korvane.Town.Gacha;

/// <summary>What the screens of the auditions and of the tombola have in common: a purse, the question before paying, and quiet.</summary>
public abstract class DrawingLayer<T> : ViewLayer<T> where T : Properties, new()
{
    protected const string OutOfTermKey = "TownGachaLayer-OutOfTermErrorMessage";
    protected const string InformationDialogTitleKey = "TownGachaTopLayer-Information-Title";

    public WalletContents walletContents = null!;

    /// <summary>The pattern of the setting that says: don't ask again today.</summary>
    protected abstract string SkipTodayKeyPattern { get; }

    protected bool SkipsConfirmationToday
    {
        get => !string.IsNullOrEmpty(Settings.GetString(SkipGachaResultConfirmTodayKey));
        set => Settings.SetString(SkipGachaResultConfirmTodayKey, value ? ServerDateTime.Now.ToISOString() : "");
    }

    string SkipGachaResultConfirmTodayKey => string.Format(SkipTodayKeyPattern, WorldSettings.CurrentWorldId);

    protected override void InitializeOnce()
    {
        this.SuppressRankUp();
        this.SuppressResumeResult();
        this.PauseUnitEntrance();
        HideWallet();
    }

    /// <summary>
    /// True if the player wants no questions today. That was said of what they paid with: once it is spent, another price is asked about.
    /// </summary>
    protected bool GoesUnasked(GachaPaymentItemInfo? paid, GachaPaymentItemInfo next) =>
        SkipsConfirmationToday && (paid?.item_type, paid?.item_id) == (next.item_type, next.item_id);

    protected void OpenShop(ShopMenuType type, int menuId) => ShopLink.Open(this, type, menuId);

    protected static void FadeOutSounds() => ComponentLocator.GetOrNull<SoundManager>()?.StopSE(time: .5f);

    /// <summary>Links may have opened the same screen over itself, and a call that both of them hear is paid twice.</summary>
    protected void On<TMessage>(Action<TMessage> handler) => TownBroker.Current.Subscribe<TMessage>(message =>
    {
        if (ViewDirector.Views.LastOrDefault(view => view.Name == View?.Name) == View)
            handler(message);
    }).AddTo(this);

    protected void NextFrame(Action action) => Timers.After(0, action, Clock.Unscaled).AddTo(this);

    /// <summary>It acts a frame later, or else the screen that it uncovers would hear the same key.</summary>
    protected void OnBackKey(CommonPushButton standIn, Action action) => Broker.Default.Subscribe<BackButtonMessage>(_ =>
    {
        if (!standIn.IsReachable)
            return;
        standIn.PlaySe();
        NextFrame(action);
    }).AddTo(this);

    protected void ShowWallet(IEnumerable<WalletItem> items)
    {
        walletContents.Node.SetActive(true);
        walletContents.UpdateWallets(isActive: true, [.. items.Distinct()]);
    }

    protected void HideWallet() => walletContents.Node.SetActive(false);

    /// <summary>What the answer would set off by itself is held back, since the result has its own moment for it.</summary>
    protected void SendDraw<TRequest, TResponse>(
        IRequest<TRequest, TResponse> request, Action<TResponse> onResponse, Action<ErrorData> onError)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() =>
        this.Send(request, onResponse, onError).Holding(this.SuppressStillNotice()).Holding(this.SuppressNextDay());

    /// <summary>Keeps the menu and the notices off the screen while a result is being played.</summary>
    protected IDisposable ClearTheStage() => Disposable.Combine(
        this.SuppressStillNotice(),
        new Hold(this, typeof(GlobalMenuActiveMessage), isHeld => Broker.Default.Publish(new GlobalMenuActiveMessage(!isHeld))));

    /// <summary>True if the day has turned while a result was up: then its dialog comes in place of another draw.</summary>
    protected static bool YieldsToNextDay()
    {
        var isDue = ComponentLocator.GetOrNull<GameDateHandler>() is { CanOpenNextDayDialog: true };
        if (isDue)
            Broker.Default.Publish(new BreakSuppressingNextDayDialogMessage());
        return isDue;
    }

    /// <summary>The question before paying. Its answer is for <see cref="IsConfirmed"/>.</summary>
    protected ConsumptionConfirmProperties Question(string textKey, ItemType itemType, int itemId, int price, int count) => new()
    {
        ItemType = itemType,
        ItemId = itemId,
        Quantity = price,
        Title = LocalizationText.Get($"{textKey}.title"),
        Message = LocalizationText.Format(textKey, count),
        ButtonText = LocalizationText.Format($"{textKey}.yes", count),
        OrderViewName = View?.Name,
    };

    /// <summary>A yes counts once: a view may be told its last answer again.</summary>
    protected bool IsConfirmed(PopConsumptionConfirmProperties answer)
    {
        if (!answer.IsSelectedExecution || answer.OrderViewName != View?.Name)
            return false;
        answer.IsSelectedExecution = false;
        return true;
    }

    /// <summary>Lets in the performers whom a draw has brought, and ends when this screen is on top again.</summary>
    /// <param name="seenIds">Those who have been shown at the door already.</param>
    protected IEnumerator LetNewcomersIn(params int[] seenIds)
    {
        ComponentLocator.GetOrNull<OpenUnitAvatar>()?.SkipDoorFor(seenIds);
        using var allowed = this.AllowUnitEntrance();
        using (this.BlockTaps())
            yield return Wait.While(() => ComponentLocator.GetOrNull<OpenUnitAvatar>() is { IsStandby: true });
        yield return UntilOnTop();
    }

    protected IEnumerator UntilOnTop()
    {
        yield return null;
        yield return Wait.Until(() => ViewDirector.IsIdle && View is { IsTopView: true });
    }
}
