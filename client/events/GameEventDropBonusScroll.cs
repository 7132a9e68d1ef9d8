/*
 * Compares the bonuses an event offers with those its cast carries, and shows the result as
 * percentages. Setup makes a row for each item with a gain bonus and reuses the rows on later
 * calls. The attack bonus has a text of its own.
 */
namespace Korvane.Town.Live.GameEvent;

/// <summary>What the Postcards of the event's cast add to each drop, and to its attack. Hidden for an event without any.</summary>
public sealed class GameEventDropBonusScroll : Component
{
    public Text bonusAttackPercentageText = null!;
    [Below, Prototype] public GameEventDropBonusUp dropBonusUpTemplate = null!;

    readonly List<GameEventDropBonusUp> dropBonusUpList = [];

    public void Setup(RaidType raidType, int raidId)
    {
        var effects = raidType.MemoriaBonusSkillEffects(raidId).ToArray();
        var deck = GameEventUtility.EventDeck;
        // Set before the return below, so that without a cast the panel is hidden and doesn't keep
        // showing an earlier event.
        Node.SetActive(effects.Length > 0 && deck is not null);
        if (deck is null)
            return;
        var carried = effects.BonusMemoriaSkillEffects(deck.SelectMaxRarityAvatarsForUnit()).ToList();
        // Taken from all the event's effects, not from the carried ones, so an item that the cast
        // adds nothing to still has its row. Several effects on one item share a row.
        var items = effects.Where(effect => effect.EffectType == MemoriaEffectType.event_gain_bonus)
            .Select(effect => (Type: effect.EventGainBonus!.ItemType, Id: effect.EventGainBonus.ItemId)).Distinct().ToList();
        // Rows are added but not removed: after an event with three items, one with two hides the
        // third row.
        while (dropBonusUpList.Count < items.Count)
            dropBonusUpList.Add(dropBonusUpTemplate.Copy(dropBonusUpTemplate.Node.Parent));
        foreach (var (index, row) in dropBonusUpList.Index())
        {
            row.Node.SetActive(index < items.Count);
            if (index < items.Count)
                row.Setup(items[index].Type, items[index].Id, Percentage(MemoriaEffectType.event_gain_bonus, items[index]));
        }
        bonusAttackPercentageText.Node.SetActive(effects.Any(effect => effect.EffectType == MemoriaEffectType.parameter_up));
        // An attack bonus belongs to no item, so the default pair is passed in its place.
        bonusAttackPercentageText.Set(Percentage(MemoriaEffectType.parameter_up, default));

        // The sum is a rate and the texts take percent: 0.25 becomes 25. The raid's own limit goes
        // into the sum.
        float Percentage(MemoriaEffectType effect, (ItemType Type, int Id) item) =>
            100 * carried.MemoriaBonusRateSum(effect, item.Type, item.Id, presentBonusRate: 0, raidType.ToDropBonusRateLimit(raidId));
    }

    public void Hide() => Node.SetActive(false);
}

public sealed class GameEventDropBonusUp : Component
{
    public CommonItemIcon icon = null!;
    public Text bonusDropPercentageText = null!;

    public void Setup(ItemType itemType, int itemId, float percentage)
    {
        icon.Setup(itemType, itemId);
        bonusDropPercentageText.Set(percentage);
    }
}
