namespace Korvane.Common.Equipment;

/// <summary>A sheet about props or items: it leaves when its window has closed, and keeps the purse it asks for above the dusk.</summary>
public abstract class ItemSheetLayer<T> : ViewLayer<T> where T : Properties, new()
{
    public CommonUniqueDialog dialog = null!;

    /// <summary>Empty hides the purse; none leaves it to the screen below.</summary>
    protected virtual WalletItem[]? Wallet => [];

    /// <summary>What the screen below is told.</summary>
    protected Properties? Answer { get; set; }

    protected static MasterDataManager Tables => MasterDataManager.Current;
    protected static PlayerEquipmentEntity Owned => EntityRepository.Get<PlayerEquipmentEntity>();

    /// <summary>Fills the sheet. False if there is nothing to show, and then it leaves unopened.</summary>
    protected abstract bool Prepare();

    protected virtual void Open() => dialog.Open();

    protected virtual void Leave() => CloseView(Answer);

    protected sealed override void InitializeOnce()
    {
        dialog.OnClosed.AddListener(() =>
        {
            if (Wallet is [_, ..])
                Broker.Default.Publish(new ActiveWalletBar(false));
            Leave();
        });
        if (Prepare())
            Open();
        else
            CloseViewWhenOnTop();
    }

    protected override void OnLayerAppear() => ShowWallet();

    protected void ShowWallet()
    {
        if (Wallet is not { } items)
            return;
        var spendsGlass = items.Any(item => item.ItemType.IsHime());
        Broker.Default.Publish(new ActiveWalletBar(items is [_, ..], items, IsSpecialCommercialCode: spendsGlass));
    }

    /// <summary>Calls back when a tab has opened, the first one too.</summary>
    protected void OnTab(Action handler) => dialog.OnTabChanged.AddListener((_, isOpen) =>
    {
        if (isOpen)
            handler();
    });

    /// <summary>For the one request that the sheet is there for.</summary>
    protected void SendAndClose<TRequest, TResponse>(IRequest<TRequest, TResponse> request, SeType success)
        where TRequest : IRequest<TRequest, TResponse>
        where TResponse : class, IResponse<TRequest, TResponse>, new() => this.Send(request, _ =>
    {
        success.Play();
        dialog.Close();
    });

    protected void SetUsable(ButtonType type, bool isUsable) => dialog.SetButtonInteractableColorByType(type, isUsable);
}

/// <summary>The same for a sheet that is opened without anything.</summary>
public abstract class ItemSheetLayer : ItemSheetLayer<ItemSheetLayer.NoProperties>
{
    public sealed class NoProperties : Properties;
}
