/*
 * Builds the two texts of one rank's page from the master tables, all in the constructor. Bonus
 * types and box lunches reached by this rank are each split into new and kept, and the rank's
 * rewards lead the new part. BonusLine can also emphasize inside a kept line, when a bonus held
 * before grows at this rank.
 */
namespace Korvane.Common.Vip;

/// <summary>What one Patron Rank brings, in words: first what is new with it, in the emphasized colour, then what is kept.</summary>
public sealed class VipServiceInformationModel
{
    const string Prefix = "VIPServiceInformation-";

    readonly string defaultColorTag, emphasizedColorTag;

    public VipServiceInformationModel(VipLevelData row, string defaultColorTag, string emphasizedColorTag)
    {
        (Level, this.defaultColorTag, this.emphasizedColorTag) = (row.Level, defaultColorTag, emphasizedColorTag);
        // Level must be set by now, since IsNew reads it. A type with rows at ranks 2 and 5 gives
        // one line: new at 2, kept at 3, and kept but grown at 5.
        var types = Tables.VipBonus.Where(bonus => bonus.VipLevel <= Level).Select(bonus => bonus.VipBonusType).Distinct().ToLookup(IsNew);
        // At rank 3, a lunch that opens at 3 is new, one that opens at 2 is kept, and one that
        // opens at 4 is absent. Those with an opening rank of 0 are not listed at all.
        var lunches = Tables.BackstageBoxLunch.Where(lunch => lunch.OpenVipLevel > 0 && lunch.OpenVipLevel <= Level)
            .ToLookup(lunch => lunch.OpenVipLevel == Level, lunch => Line("BackstageBoxLunch", lunch.ConsumableItem?.Name));
        string[] added = [.. Tables.VipLevelReward.Where(reward => reward.VipLevel == Level).Select(RewardLine),
            .. types[true].Select(BonusLine), .. lunches[true]];
        string[] kept = [.. types[false].Select(BonusLine), .. lunches[false]];
        // With nothing new the tag is left out, as an empty pair would put a blank line on top.
        BonusText = string.Join('\n', added is [] ? kept : [$"<color={emphasizedColorTag}>{string.Join('\n', added)}</color>", .. kept]);
        // Takes the gifts of exactly this rank, not of lower ones; without any the text is empty,
        // and the cell shows a phrase instead.
        LoginBonustText = string.Join('\n', Tables.VipLoginBonus.Where(gift => gift.VipLevel == Level)
            .Select(gift => Line("LoginBonus", gift.ItemType.ToName(gift.ItemId), gift.ItemQuantity)));
    }

    public int Level { get; }
    public int TotalVipPoint => VipProgress.PointsFor(Level);
    public string BonusText { get; }
    public string LoginBonustText { get; }

    static MasterDataManager Tables => MasterDataManager.Current;

    static string Line(string name, params ReadOnlySpan<object?> args) => LocalizationText.Format(Prefix + name, args);

    static string RewardLine(VipLevelRewardData reward) => Line(
        reward.ItemType == ItemType.sub_unit_fragment ? "LevelUpRewardAvatarFragment" : "LevelUpReward",
        reward.ItemType.ToName(reward.ItemId), reward.Quantity);

    /// <summary>
    /// At rank 0 nothing counts as new, so its bonuses appear as kept.
    /// </summary>
    bool IsNew(VipBonusType type) => Level > 0 && !Tables.VipBonus.Any(bonus => bonus.VipBonusType == type && bonus.VipLevel < Level);

    // The texts of bonuses without a number leave both arguments unused.
    string BonusLine(VipBonusType type)
    {
        // A row at exactly this rank is enough, so a bonus that is new here gets the emphasized
        // colour too.
        var hasGrown = Level > 0 && Tables.VipBonus.Any(bonus => bonus.VipBonusType == type && bonus.VipLevel == Level);
        return Line(type.ToString(), hasGrown ? emphasizedColorTag : defaultColorTag, type.TotalBonusValue(Level));
    }
}
