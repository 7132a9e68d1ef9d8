/*
 * Lists the party's guests by reading and returns the id of the one pressed. A cell publishes its
 * id on TownBroker; the layer stores it and closes the dialog, and the dialog's close handler
 * hands out the answer. While the layer is shown, the wallet bar displays presents the party
 * accepts.
 */
namespace Korvane.Town.PresentParty;

public readonly record struct ClickPresentPartyMemberSelectCellMessage(int MemberId);

/// <summary>Chooses the guest. Left without a choice, it answers with the one it was given.</summary>
public sealed class TownPresentPartyMemberSelectLayer : ViewLayer<PresentPartyMemberSelectDialogProperties>
{
    const int WalletSlots = 5;

    public CommonUniqueDialog dialog = null!;
    public InfiniteGridScroll scroll = null!;

    protected override void OnLayerAppearOnce()
    {
        var entity = EntityRepository.Get<PresentPartyEntity>();
        // The cells, the message handler and the close handler share this variable. It starts with
        // the guest passed in, so closing without a press gives that id back.
        var chosenId = Properties.SelectPresentPartyMemberId;
        PresentPartyMember[] members = [.. entity.Members.OrderBy(member => member.Phonetic, ReadingComparer.Instance)];
        scroll.Fill<PresentPartyMemberSelectCell>(cell =>
            cell.Setup(entity.OpeningPresentParty, members[cell.Index], isSelected: members[cell.Index].member_id == chosenId));
        scroll.Setup(members.Length);
        TownBroker.Current.Subscribe<ClickPresentPartyMemberSelectCellMessage>(message =>
        {
            chosenId = message.MemberId;
            dialog.Close();
        }).AddTo(this);
        // Each way of closing the dialog ends here. The id goes out twice: in the exit properties
        // for the view that resumes, and through CloseAction for a caller that set one.
        dialog.OnClosed.AddListener(() =>
        {
            CloseView(new PresentPartyMemberSelectDialogExitProperties { SelectPresentPartyMemberId = chosenId });
            Properties.CloseAction?.Invoke(chosenId);
        });
        dialog.Open();
    }

    // The bar is too short for every kind of present, so those that the player holds come first.
    protected override void OnLayerAppear()
    {
        // The second sort is stable, so presents keep their id order within held and not held.
        // With seven presents, of which the second and fifth are held, the bar shows 2, 5, 1, 3,
        // 4.
        var medalIds = EntityRepository.Get<PresentPartyEntity>().OpeningPresentParty.Presents.OrderBy(present => present.Id)
            .Select(present => present.MedalId).OrderBy(id => ItemType.medal.ToPossession(id) == 0).Take(WalletSlots);
        Broker.Default.Publish(
            new ActiveWalletBar(true, [.. medalIds.Select(id => new WalletItem(ItemType.medal, id))], IsInteractableChargeButton: false));
    }

    /// <summary>
    /// Undoes what OnLayerAppear published, so the bar does not stay on for the next view.
    /// </summary>
    protected override void OnLayerDisappear() => Broker.Default.Publish(new ActiveWalletBar(false));
}

public sealed class PresentPartyMemberSelectCell : InfiniteGridCell
{
    public CommonPushButton button = null!;
    public UITextureLoader thumbnail = null!;
    public Text nameText = null!;
    public Text likesText = null!;
    public PresentPartyRankHeart rankHeart = null!;

    int memberId;

    public void Setup(PresentPartyData party, PresentPartyMember member, bool isSelected)
    {
        // A listed member needs a master row. Its id is what a press reports, and it is compared
        // with member_id when the list is opened again.
        var row = member.Member!;
        memberId = row.Id;
        thumbnail.Show(PresentPartyGuest.PictureOf(row));
        nameText.SetPerformerName(PresentPartyGuest.NameOf(row));
        likesText.Set(LocalizationText.Get($"unit_parameter_{row.UnitType}"));
        rankHeart.Setup(party.PointToRank(member.point));
        button.SetStateOn(isSelected, isIgnoreEvent: true);
    }

    protected override void OnCreated() =>
        button.OnClickUp.AddListener(() => TownBroker.Current.Publish(new ClickPresentPartyMemberSelectCellMessage(memberId)));
}
