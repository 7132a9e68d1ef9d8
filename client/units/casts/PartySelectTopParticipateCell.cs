namespace Korvane.Town.Member.PartySelect;

/// <param name="DeckNumber">The cast that is shown.</param>
/// <param name="IsSelected">The mode is played by that cast.</param>
public sealed record PartySelectTopParticipateModel(GameMode GameMode, int DeckNumber, bool IsSelected);

/// <summary>A place where a cast can play. It cannot be switched off: another cast has to take it over.</summary>
public sealed class PartySelectTopParticipateCell : Component
{
    public const int FirstDeckNumber = 1;

    public CommonPushButton button = null!;

    PartySelectTopParticipateModel model = null!;

    bool IsOutOfReach => model is { GameMode: GameMode.stage, DeckNumber: not FirstDeckNumber };

    public void Setup(PartySelectTopParticipateModel model)
    {
        this.model = model;
        button.LabelText = model.GameMode.ToName();
        button.SetStateOn(model.IsSelected, isIgnoreEvent: true);
        button.SetColor(!IsOutOfReach);
    }

    protected override void OnCreated() => button.OnClickUp.AddListener(() =>
    {
        if (IsOutOfReach)
            this.ShowLocalizedToast("PartySelectTopParticipateCell-GameModeStageToast");
        else if (model.IsSelected)
            this.ShowLocalizedToast("cast.plays.already");
        else
            TownBroker.Current.Publish(new PartySelectTopParticipateCellMessage(model));
    });
}
