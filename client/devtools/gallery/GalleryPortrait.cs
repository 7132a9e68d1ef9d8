/*
 * Builds one thumbnail model from the fields on start, spreading the single mark over the separate
 * flags that the model asks for.
 */
namespace Pellox.Development;

/// <summary>Gives the portrait on its object a unit and some marks.</summary>
public sealed class GalleryPortrait : Component
{
    public AvatarThumbnail portrait = null!;
    /// <summary>
    /// Has to be the id of a sub-unit in the game data that has a first avatar; OnStart counts on
    /// both.
    /// </summary>
    public int unit = 101;
    public int value;
    public TeamType team = TeamType.Waiting;
    public UnitTalentType talent = UnitTalentType.normal;
    /// <summary>
    /// Goes to the team and to the selection whatever the mark, and to the breed info for Duets
    /// alone.
    /// </summary>
    public int number;
    public Mark mark;

    /// <summary>
    /// Resting greys the portrait out as Grey does, and also gives it 1505 minutes, which is 25
    /// hours and 5 minutes.
    /// </summary>
    public enum Mark { None, Chosen, Grey, Fragment, Awakened, LiteAwakened, Link, Earn, Duets, Resting }

    protected override void OnStart() =>
        portrait.Setup(new AvatarThumbnailModel(MasterDataManager.Current.SubUnit.FirstOrDefault(unit)!.FirstAvatar!, mark == Mark.Fragment)
        {
            SortValue = value > 0 ? value.ToDigitSeparatorString() : "",
            TalentType = talent,
            TeamInfo = new(team, number, IsLinkUnit: mark == Mark.Link, IsEarnUnit: mark == Mark.Earn),
            SelectInfo = new(mark == Mark.Chosen, number, isGrayout: mark is Mark.Grey or Mark.Resting),
            BreedInfo = new(mark == Mark.Duets ? number : 0, TimeSpan.FromMinutes(mark == Mark.Resting ? 1505 : 0)),
            IsAwakened = mark == Mark.Awakened,
            IsLiteAwakened = mark == Mark.LiteAwakened,
        });
}
