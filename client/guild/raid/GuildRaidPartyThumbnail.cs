/*
 * Shows one unit of the raid's front deck with its damage bonus in percent. SetupAll pairs the
 * thumbnails with the deck by position.
 */
namespace Korvane.Town.Guild.GuildRaid;

/// <summary>One of the Front, with what they do more against this week's catch.</summary>
public sealed class GuildRaidPartyThumbnail : Component
{
    public AvatarThumbnail thumbnail = null!;
    public Tween scaleAnimation = null!;
    public Node goDamageBonus = null!;
    public Text damageBonusText = null!;

    public int TeamPosition { get; private set; }

    public static void SetupAll(List<GuildRaidPartyThumbnail> thumbnails)
    {
        var front = GuildRaidUtility.GetGuildRaidFrontDeckUnits();
        // A deck shorter than the list gives null for the rest, which hides those thumbnails.
        foreach (var (index, thumbnail) in thumbnails.Index())
            thumbnail.Setup(front.ElementAtOrDefault(index));
    }

    public void PlayAnimation() => scaleAnimation.PlayAnimation();

    void Setup(IDeckUnit? place)
    {
        // -1 marks a thumbnail without a place in the deck.
        TeamPosition = place?.TeamPosition ?? -1;
        Node.SetActive(place?.PlayerUnit is not null);
        if (place?.PlayerUnit is not { Character.SubUnit: { } row } unit)
            return;
        thumbnail.Setup(new AvatarThumbnailModel(unit));
        // A rate of 0.15 gives 15. One of 0.004 rounds to 0, and the bonus mark is then hidden.
        var percentage = (int)MathF.Round(100 * GuildRaidUtility.GetBonusRate(row.WeaponType, row.ElementType));
        goDamageBonus.SetActive(percentage > 0);
        damageBonusText.Set(percentage);
    }
}
