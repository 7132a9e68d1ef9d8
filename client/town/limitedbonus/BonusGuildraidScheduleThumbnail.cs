namespace Korvane.Town.LimitedBonus;

public enum CastState { Prepare, Today, Past, Future }

/// <summary>One day of the Big Catch's week. It holds the state of its day's name, and on while it is chosen.</summary>
public sealed class BonusGuildraidScheduleThumbnail : Component
{
    public CommonPushButton button = null!;
    public AvatarThumbnail avatarThumbnail = null!;
    public Text dateText = null!;

    public DateTime Date { get; private set; }
    public CastState CastState { get; private set; }

    public void Setup(DateTime date, SubUnitAvatarData? avatar)
    {
        var today = GameDay.Today;
        Date = date;
        CastState = date < today ? CastState.Past : avatar is null ? CastState.Prepare : date == today ? CastState.Today : CastState.Future;
        Node.SetStateOf(CastState);
        dateText.Value = CastState == CastState.Today ? LocalizationText.Get("catch.today") : TimeUtility.ToStringForDayOfWeekHead(date);
        avatarThumbnail.Node.SetActive(avatar is not null);
        if (avatar is not null)
            avatarThumbnail.Setup(new AvatarThumbnailModel(avatar));
    }
}
