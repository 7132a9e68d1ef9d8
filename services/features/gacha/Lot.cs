namespace Korvane.Services;

/// <summary>One thing that a call can bring. The page of odds and the draw both ask <see cref="AllOf"/>, so they cannot differ.</summary>
sealed record Lot(Goods Prize, double Percent, GachaAppealEffectType Look, bool IsFeatured = false, SharedBox? Box = null)
{
    public const string FeaturedWord = "featured";

    public bool IsPerformer => Prize.Type == ItemType.sub_unit_fragment;
    public AvatarRarity? Frame => IsPerformer ? Performer.Costumes(Prize.Id)[0].Rarity : null;

    /// <summary>What can come just now. The odds of an empty box go to all the rest, in proportion.</summary>
    public static Lot[] AllOf(Audition audition, Goods? featured, Call call) => AddingUp([
        .. audition.Boxes.Where(box => !box.IsEmpty(call)).Select(box => new Lot(box.Prize, box.Percent, box.Look, true, box)),
        .. audition.Odds.SelectMany(row => Of(row, featured))]);

    /// <summary>Those that keep a promise, with the odds that they have among themselves.</summary>
    public static Lot[] Keeping(Promise promise, IEnumerable<Lot> lots) => AddingUp([.. lots.Where(lot => lot.Keeps(promise))]);

    public bool Keeps(Promise promise) => promise switch
    {
        Promise.Gold => Look >= GachaAppealEffectType.rare,
        Promise.Featured => IsFeatured,
        _ => true,
    };

    static Lot[] AddingUp(Lot[] lots)
    {
        var total = lots.Sum(lot => lot.Percent);
        return Array.ConvertAll(lots, lot => lot with { Percent = lot.Percent * 100 / total });
    }

    static IEnumerable<Lot> Of(Sheet.Line row, Goods? featured)
    {
        var (word, percent, look) = (row["Lot"], row.Number("Percent"), Enum.Parse<GachaAppealEffectType>(row["Look"]));
        if (word == FeaturedWord)
            return [new(featured!.Value, percent, look, IsFeatured: true)];
        if (!Enum.TryParse<AvatarRarity>(word, out var frame))
            return [new(row.Goods("Lot")[0], percent, look)];

        Goods[] performers = [..
            from costumes in Tables.SubUnitAvatar.GroupBy(avatar => avatar.WearableSubUnitId)
            let plainest = costumes.MinBy(avatar => avatar.Rarity)
            where plainest.Rarity == frame && costumes.Key != featured?.Id
            select Goods.Stubs(costumes.Key, plainest.RequiredFragment)];
        return performers.Select(stubs => new Lot(stubs, percent / performers.Length, look));
    }
}
