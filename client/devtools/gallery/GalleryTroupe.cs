/*
 * Builds a large list by repeating the sub-unit table, and shows the clicked entry as a skeleton
 * and a profile. The models are made once on start. A click on a thumbnail arrives as a message
 * and leads to Choose, which moves the mark and sets up both views.
 */
namespace Pellox.Development;

/// <summary>Thousands of units in a list. The one that is clicked steps out alive.</summary>
public sealed class GalleryTroupe : Component
{
    const int FrontCount = 6, CastCount = 10;

    [Below] public CommonAvatarThumbnailList list = null!;
    [Below] public CommonUnitSkeleton performer = null!;
    [Below] public CommonProfileInformation sheet = null!;
    public int count = 3000;

    ThumbnailModel[] models = [];
    bool isEmpty;

    public void SwitchEmpty() => list.Setup((isEmpty = !isEmpty) ? [] : models, count);

    protected override void OnStart()
    {
        var units = MasterDataManager.Current.SubUnit.ToArray();
        models = [.. Enumerable.Range(0, count).Select(index => ModelOf(units[index % units.Length], index, index / units.Length))];
        list.Setup(models, count);
        Choose(0);
        Broker.Default.Subscribe<AvatarThumbnailClickMessage>(click => Choose(click.PlayerSubUnitId)).AddTo(this);
    }

    /// <summary>
    /// With 100 units, index 250 is unit 50 in round 2, so repeats take another avatar where there
    /// is one. Indexes 0 to 5 fill the front, 6 to 9 take support places 0 to 3, and later ones
    /// have no team.
    /// </summary>
    ThumbnailModel ModelOf(SubUnitData unit, int index, int round) => new(unit.Avatars[round % unit.Avatars.Length])
    {
        PlayerSubUnitId = index,
        SortValue = ((count - index) * 5).ToDigitSeparatorString(),
        SelectInfo = new(),
        TeamInfo = index >= CastCount ? null : new(index < FrontCount ? TeamType.Front : TeamType.Support, index % FrontCount),
        IsBadge = index % 17 == 4,
    };

    void Choose(int index)
    {
        foreach (var model in models)
            model.SelectInfo!.SetEnable(model.PlayerSubUnitId == index);
        list.Refresh();
        // The id given to each model is its own index, so a click's id finds the model directly.
        var unit = MasterDataManager.Current.SubUnit.FirstOrDefault(models[index].UnitId)!;
        performer.Setup(unit);
        sheet.Setup(unit);
    }
}
