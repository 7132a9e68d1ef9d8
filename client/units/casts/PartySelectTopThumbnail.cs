/*
 * Draws one place of a cast and turns taps and holds on it into broker messages. Setup keeps the
 * model, and the handlers that OnCreated wires once read it when they fire, so Setup can run again
 * and again without adding listeners. Publish serves both gestures and leaves their meaning to the
 * subscribers. Setup also fills the BonusMark, where the cell has one.
 */
namespace Korvane.Town.Member.PartySelect;

/// <summary>One place of a cast, to click, hold and drag. Its states are filled, locked and on.</summary>
public sealed class PartySelectTopThumbnail : Component
{
    public AvatarThumbnail avatarThumbnail = null!;
    public CommonHoldButton cellButton = null!;
    public CommonDragButton? dragButton;
    public CommonLock? commonLock;
    public BonusMark? bonusMark;
    public CommonBadge? badge;

    IPartySelectBatchThumbnail? model;

    public void Setup(IPartySelectBatchThumbnail? model, bool isTotalPower = false, bool isBonusMarker = false, float bonusPercentage = 0)
    {
        this.model = model;
        // A locked place, a missing model and a place where nobody stands all give null here, so
        // none of them is "filled"; only the locked one gets the locked state as well.
        var unit = model is { IsLocked: false } ? model.DeckUnit?.PlayerUnit : null;
        Node.SetState("filled", unit is not null);
        Node.SetState(States.Locked, model is { IsLocked: true });
        cellButton.Button.SetStateOn(model is { IsSelected: true }, isIgnoreEvent: true);
        dragButton?.IsDrag = unit is not null;
        bonusMark?.Setup(isBonusMarker, bonusPercentage);
        if (model is { IsLocked: true })
            commonLock?.Setup(model.FromRank);
        // Past this return the model and its DeckUnit can't be null, because the unit was read
        // through them; the two null-forgiving marks below rest on that.
        if (unit is null)
            return;
        avatarThumbnail.Setup(new AvatarThumbnailModel(unit)
        {
            TeamInfo = new(model!.DeckUnit!.TeamType, model.DeckUnit.TeamPosition),
            SortValue = isTotalPower ? LocalizationText.Format("format_separator", unit.Character.total_battle_point) : "",
        });
    }

    protected override void OnCreated()
    {
        (dragButton?.OnClickEvent ?? cellButton.OnClicked).AddListener(() => Publish(shown => new PartySelectThumbnailMessage(shown)));
        cellButton.OnHoldOnce.AddListener(() => Publish(shown => new PartyHeldThumbnailMessage(shown)));
        badge?.SetActive(false);
        TownBroker.Current.Subscribe<PartySelectThumbnailBadgeActiveMessage>(message => badge?.SetActive(message.IsActive)).AddTo(this);
    }

    void Publish<T>(Func<IPartySelectBatchThumbnail, T> message)
    {
        if (model is not null)
            TownBroker.Current.Publish(message(model));
    }
}

/// <summary>Says that a performer gets a bonus, and how large it is if that is known.</summary>
public sealed class BonusMark : CustomizeAvatarThumbnailCellBase
{
    public Text valueText = null!;

    public void Setup(bool isBonus, float bonusPercentage)
    {
        Node.SetActive(isBonus);
        // A percentage of 0 shows the plain bonus label, and 15 goes through the plus format.
        valueText.Value = bonusPercentage > 0
            ? LocalizationText.Format("PlusPercentageFormat", bonusPercentage)
            : LocalizationText.Get("units.bonus");
    }
}
