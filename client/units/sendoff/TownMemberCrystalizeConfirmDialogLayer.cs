/*
 * Shows the chosen units with the total cost and sends the request that disassembles them.
 * OnLayerAppear works out the cost and sets isShortage, which OnClickCrystalize checks before it
 * sends. Success leads to SeeOff, which shows a toast and closes; an error goes to a shared
 * handler, which is given a confirmed second call as its callback.
 */
using Korvane.Common.Shop;

namespace Korvane.Town.Member.Crystalize;

public sealed class MemberCrystalizeConfirmProperties : Properties
{
    public int[] PlayerSubUnitIds { get => Get<int[]>(nameof(PlayerSubUnitIds), []); set => Set(nameof(PlayerSubUnitIds), value); }
}

/// <summary>The last look at those who are about to sail, and the fare.</summary>
public sealed class TownMemberCrystalizeConfirmDialogLayer : ViewLayer<MemberCrystalizeConfirmProperties>
{
    public CommonUniqueDialog dialog = null!;
    [Below, Prototype] public CommonAvatarThumbnailCell thumbnailTemplate = null!;
    public Price price = null!;
    public Node goEnhancedMessage = null!;

    bool isShortage;

    protected override void OnLayerAppearOnce()
    {
        // Ids that match no unit are passed over and show no thumbnail.
        UnitPlayerSubUnit[] units =
            [.. Properties.PlayerSubUnitIds.Select(EntityRepository.Get<PlayerUnitEntity>().GetSubUnit).OfType<UnitPlayerSubUnit>()];
        var pool = new ComponentPool(thumbnailTemplate);
        foreach (var unit in units)
            pool.Get<CommonAvatarThumbnailCell>().Setup(new ThumbnailModel(unit) { SortValue = unit.Avatar?.Name ?? "" });
        goEnhancedMessage.SetActive(units.Any(unit => unit.character.total_lesson_point > 0 || unit.character.IsAvatarUpgraded));
        dialog.OnAnswer(ButtonType.Normal1, () => OnClickCrystalize(isConfirm: false));
        dialog.OnClosed.AddListener(() => this.CloseWithWallet());
        dialog.Open();
    }

    protected override void OnLayerAppear()
    {
        // Widened to long before multiplying, so that a high cost times many units does not
        // overflow an int.
        var cost = (long)CommonSettingType.unit_disassemble_cost_money.ToValue() * Properties.PlayerSubUnitIds.Length;
        isShortage = !price.SetupCost(cost, ItemType.money);
        Broker.Default.Publish(new ActiveWalletBar(IsActive: true, [new(ItemType.money)]));
    }

    void OnClickCrystalize(bool isConfirm)
    {
        if (isShortage)
        {
            this.ShowLocalizedToast("TownMemberCrystalizeConfirmDialogLayer-05");
            return;
        }
        var request = new UnitDisassembleRequest { player_sub_unit_ids = Properties.PlayerSubUnitIds, is_confirmed = isConfirm };
        // The first try goes out unconfirmed. If the handler runs the callback, the same ids go
        // out again with is_confirmed true, after another shortage check.
        this.Send(request, _ => SeeOff(), error => this.ErrorHandleForUnitInDeck(error.NameType, () => OnClickCrystalize(isConfirm: true)));
    }

    void SeeOff()
    {
        this.ShowLocalizationFormatToast("TownMemberCrystalizeConfirmDialogLayer-06", Properties.PlayerSubUnitIds.Length);
        dialog.Close();
    }
}
