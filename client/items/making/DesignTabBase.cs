namespace Korvane.Town.Inventory;

/// <summary>A tab of the maker's bench. It asks the server what is on offer when it is first chosen, and again until it is told.</summary>
public abstract class DesignTabBase : Component
{
    /// <summary>Hidden until the offer has come.</summary>
    public Node offerRoot = null!;

    /// <summary>Asks again, after a request was given up.</summary>
    public CommonPushButton retryButton = null!;

    public LayoutEvent OnChanged { get; } = new();
    public bool Executable => HasOffer && !Warnings().Any();

    protected static PlayerEquipmentEntity Owned => EntityRepository.Get<PlayerEquipmentEntity>();
    protected abstract bool HasOffer { get; }

    public void Select()
    {
        retryButton.Node.SetActive(false);
        Refresh();
        if (!HasOffer)
            RequestOffer(onGivenUp: () => retryButton.Node.SetActive(true));
    }

    public void Refresh()
    {
        offerRoot.SetActive(HasOffer);
        if (HasOffer)
            Show();
        OnChanged.Invoke();
    }

    public void OnClickMake()
    {
        if (Executable)
            Make();
        else if (HasOffer)
            ShowWarnings();
    }

    protected override void OnCreated() => retryButton.OnClickUp.AddListener(Select);

    protected void ShowWarnings() => this.ShowToast(string.Join('\n', Warnings().Select(key => LocalizationText.Get(key))));

    protected abstract void RequestOffer(Action onGivenUp);

    protected abstract void Show();

    /// <summary>The text keys of all that stands in the way of making.</summary>
    protected abstract IEnumerable<string> Warnings();

    protected abstract void Make();
}
