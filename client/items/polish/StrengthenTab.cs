/*
 * Raises the grow level of a piece by one level or by several. Show writes the figures before and
 * after the next level and ends in ShowOffers, which is also handed to FollowPurse so that the
 * offers can be redrawn without the figures. Offers works out what each button carries, and a
 * click returns that same offer in a message to OnClickStrengthen. There it becomes either a toast
 * with the obstacle or a request to the server.
 */
using Korvane.Common.Messages;
using static Korvane.Common.Equipment.EquipmentMultiStrengthenModel;

namespace Korvane.Common.Equipment;

/// <summary>
/// Polishing: what the next level brings, and what one or several cost. At the highest level it is in the state "final", and where the
/// next one takes a higher rank, in the state "locked".
/// </summary>
public class StrengthenTab : EquipmentTabBase
{
    public ParameterChange lvParameter = null!;
    public ParameterChange minParameter = null!;
    public ParameterChange maxParameter = null!;
    public Text limitText = null!;
    public Text adviceText = null!;
    public CommonLock commonLock = null!;
    public StrengthenButton singleButton = null!;
    public StrengthenButton multipleButton = null!;

    protected override void OnCreated()
    {
        TownBroker.Current.Subscribe<EquipmentStrengthenClickedMessage>(message => OnClickStrengthen(message.Parameters)).AddTo(this);
        FollowPurse(ShowOffers);
    }

    protected override void Show(EquipmentPanel.Parameter parameter)
    {
        // The cap keeps the status lookups below from going past the last level. With a maximum of
        // 50 and a NextGrowLevel of 51, both sides of the comparison show level 50.
        var next = Math.Min(Equipment.NextGrowLevel, Equipment.MaxGrowLevel);
        foreach (var node in (ReadOnlySpan<Node>)[Node, lvParameter.Node, minParameter.Node, maxParameter.Node])
            node.SetState("final", Equipment.IsReachedMaxGrowLevel);
        lvParameter.Setup(Equipment.grow_level, next);
        minParameter.Node.SetActive(parameter.BasicStatusParameter.HasMinStatus);
        minParameter.nameText.Set(Equipment.BasicStatusParameterName(isMin: true));
        minParameter.Setup(Equipment.status_min, Equipment.GetMinStatus(next));
        maxParameter.nameText.Set(Equipment.BasicStatusParameterName(isMin: false));
        maxParameter.Setup(Equipment.status_max, Equipment.GetMaxStatus(next));
        ShowOffers();
    }

    /// <summary>The offers of one level and of several.</summary>
    protected virtual (StrengthenButton.Parameters Single, StrengthenButton.Parameters Multiple) Offers()
    {
        // The highest level is tested before the rank, so a piece that has reached both gets two
        // Off offers and not the rank-locked ones.
        if (Equipment.IsReachedMaxGrowLevel)
            return (StrengthenButton.Parameters.Off, StrengthenButton.Parameters.Off);
        // These offers hold a count and no computed cost. Obstacle tests the rank before it reads
        // Cost, so it can still name the reason for them.
        if (Equipment.IsReachedPlayerRankGrowLevel)
            return (new(SingleStrenghenCount), new(MaxMultipleStrengthenCount));

        // The single offer may come back short, so its Cost.IsShorten decides whether it can be
        // carried out. The multiple offer is judged by its MultiExecutableCount instead, and its
        // button gets Off unless that count exceeds the single one.
        var single = Of(Equipment, SingleStrenghenCount, isForce: true);
        var multiple = Of(Equipment, MaxMultipleStrengthenCount, isForce: false);
        // At level 12 with 8 affordable levels and a limit of 20, 12 + 8 equals the limit and the
        // flag is true. With 5 affordable levels the sum is 17 and it is false.
        var reachesRank = Equipment.grow_level + multiple.MultiExecutableCount == Equipment.LimitGrowLevel;
        return (
            new(single, canStrengthen: !single.Cost.IsShorten),
            multiple.MultiExecutableCount > SingleStrenghenCount
                ? new(multiple, canStrengthen: true) { ReachesRank = reachesRank }
                : StrengthenButton.Parameters.Off);
    }

    protected virtual void OnClickStrengthen(StrengthenButton.Parameters offer)
    {
        if (!offer.CanStrengthen)
        {
            this.ShowLocalizedToast(Obstacle(offer));
            return;
        }
        // The target level is counted from the current one: level 12 with an offer of 3 asks for
        // 15. Cost entries with a quantity of zero are left out of use_items.
        var request = new EquipmentEnhanceRequest
        {
            player_equipment_id = Equipment.player_equipment_id,
            enhance_count = offer.StrengthenCount,
            enhanced_level = Equipment.grow_level + offer.StrengthenCount,
            use_items = Array.FindAll(offer.Cost.Items, item => item.quantity > 0),
        };
        this.Send(request, _ =>
        {
            SeType.UseLessonStone.Play();
            TownBroker.Current.Publish(new EquipmentEnhancedMessage());
        });
    }

    void ShowOffers()
    {
        var (single, multiple) = Offers();
        singleButton.Setup(single);
        multipleButton.Setup(multiple);
        limitText.Set(Equipment.LimitGrowLevel);
        commonLock.Setup(Equipment.NextGrowLevel);
        // The highest level is excluded here so that "locked" is not set on top of "final".
        Node.SetState(States.Locked, Equipment is { IsReachedPlayerRankGrowLevel: true, IsReachedMaxGrowLevel: false });
        adviceText.SetLocalizationKey(single.CanStrengthen ? "props.polish.advice" : Obstacle(single));
    }

    string Obstacle(StrengthenButton.Parameters offer)
    {
        // The rank is named first, since no amount of items or money would lift it. After that,
        // money comes before items when both are short.
        if (Equipment.IsReachedPlayerRankGrowLevel)
            return "EquipmentCannotStrengthenBecauseGrowLevelWillOverPlayerRank";
        return offer.Cost.IsShortenMoney ? "EquipmentCannotUnionBecauseShortenMoney" : "EquipmentCannotStrengthenBecauseShortenItem";
    }
}
