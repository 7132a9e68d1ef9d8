/*
 * Lists the sub units of one deck, then its waiting team, and hands back the one that is clicked.
 * The opener gives the deck number in the properties; the click puts the unit's id into the exit
 * properties and closes the dialog, and the layer below reads the id when it resumes.
 */
namespace Korvane.Tutorial;

public sealed class TutorialMemberUnitDialogProperties : Properties
{
    public int DeckNumber { get => Get<int>("KeyDeckNumber"); set => Set("KeyDeckNumber", value); }
}

public sealed class TutorialMemberUnitDialogExitProperties : Properties
{
    public int PlayerSubUnitId { get => Get<int>("PlayerSubUnitId"); set => Set("PlayerSubUnitId", value); }
}

/// <summary>Picks the performer who is pointed at. There is no other way out.</summary>
public sealed class TutorialMemberUnitDialogLayer : ViewLayer<TutorialMemberUnitDialogProperties>
{
    public CommonUniqueDialog dialog = null!;
    public CommonAvatarThumbnailList avatarThumbnailList = null!;
    public string focus1 = "";
    public string focus2 = "";

    /// <summary>
    /// Handed over when the dialog opens, before there is a choice, so the click has to fill in
    /// this same object and not a new one.
    /// </summary>
    readonly TutorialMemberUnitDialogExitProperties exitProperties = new();

    protected override void OnLayerAppearOnce()
    {
        var deck = EntityRepository.Get<DeckEntity>().GetDeck(Properties.DeckNumber)!;
        avatarThumbnailList.Setup(
        [
            .. deck.SubUnits.Concat(deck.GetTeam(TeamType.Waiting)!.TeamUnits).Select(unit => new ThumbnailModel(unit, false)
            {
                SortValue = LocalizationText.Format("format_separator", unit.TotalBattlePoint),
            }),
        ]);
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(message =>
        {
            exitProperties.PlayerSubUnitId = message.PlayerSubUnitId;
            dialog.Close();
        }).AddTo(this);

        dialog.IsDisableBgButton = true;
        this.OpenUntilClosed(dialog, exitProperties);
    }

    /// <summary>
    /// The step changes only after this view has closed, so it still tells which of the two joins
    /// is under way.
    /// </summary>
    protected override void OnLayerAppear() => Broker.Default.Publish(
        new FocusTutorialGuideMessage(TutorialManager.Current.CurrentStep == TutorialStepType.MemberJoin1 ? focus1 : focus2));
}
