/*
 * Keeps the one piece on offer with its price, and lets the player make it or ask for another. The
 * first request, a reroll and a making all end in Take, which stores the response as the new offer
 * and redraws, so making a piece also brings the next offer. Show, Warnings and Make read the
 * offer without a null check; the base class calls them only while HasOffer is true.
 */
using Korvane.Common;
using Korvane.Common.Equipment;
using Korvane.Common.Shop;

namespace Korvane.Town.Inventory;

/// <summary>Maker's Choice: the one prop on offer for Offcuts, and asking for another.</summary>
public sealed class DesignTab : DesignTabBase
{
    public EquipmentShowcase showcase = null!;
    public EquipmentPanel panel = null!;
    public Price needRemakePt = null!;
    public CommonPushButton updateEquipmentButton = null!;

    /// <summary>It is in the state "short" when no free one is left.</summary>
    public Text freeUpdateText = null!;

    IEquipmentDesignResponse? offer;
    /// <summary>
    /// Starts as an empty record so that the counts can be read before a response has come.
    /// </summary>
    EquipmentRemakeInfo rerolls = new();

    protected override bool HasOffer => offer is not null;

    int NeedRemakePoint => offer!.MakeResultType.ToPrice();

    public void SendRefresh() => this.Send(new EquipmentDesignRefreshRequest(), Take);

    protected override void OnCreated()
    {
        base.OnCreated();
        updateEquipmentButton.OnClickUp.AddListener(() =>
        {
            // With a free reroll left the request goes straight out; at 0 only the coin dialog is
            // pushed, and nothing is sent from here.
            if (rerolls.remaining_count > 0)
                SendRefresh();
            else
                ViewDirector.Current.Push("TownInventoryDesignCoinRefreshDialog");
        });
    }

    protected override void RequestOffer(Action onGivenUp) => this.Send(new EquipmentDesignRequest(), Take, onGivenUp: onGivenUp);

    protected override void Show()
    {
        showcase.Setup(offer!.Equipment);
        panel.Setup(new(offer.Equipment, isShowUse: false, UnitConstants.EmptyUnitId));
        needRemakePt.SetupCost(NeedRemakePoint, ItemType.remake_point);
        freeUpdateText.Format(rerolls.remaining_count, rerolls.free_total_count);
        freeUpdateText.Node.SetState("short", rerolls.remaining_count == 0);
    }

    /// <summary>
    /// The keys are produced lazily: Executable stops at the first one, while ShowWarnings runs
    /// through both and joins them into one toast.
    /// </summary>
    protected override IEnumerable<string> Warnings()
    {
        if (ItemType.remake_point.ToShortage(NeedRemakePoint) > 0)
            yield return "RemakePointShortenMessage";
        if (Owned.IsInventoryCapacityFull)
            yield return "InventoryMaxMessage";
    }

    protected override void Make() => this.Send(
        new EquipmentDesignMakeRequest { equipment_id = offer!.Equipment.equipment_id, result_type = (int)offer.MakeResultType },
        response =>
        {
            SeType.CompositeEquipmentSet.Play();
            Broker.Default.Publish(new ShowItemToastMessage([response.inserted_equipment.ToCommonItemListContent()], null));
            Take(response);
        });

    /// <summary>
    /// A response without RemakeInfo leaves the reroll counts as they were. Both fields are stored
    /// before Refresh, which draws from them.
    /// </summary>
    void Take(IEquipmentDesignResponse response)
    {
        (offer, rerolls) = (response, response.RemakeInfo ?? rerolls);
        Refresh();
        showcase.Celebrate();
    }
}
