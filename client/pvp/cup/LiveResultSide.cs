/*
 * Draws one side of a fight's result: LiveResultSide fills in name, picture and power, then deals
 * its units out to the places in list order. The caller decides that order, and each
 * LiveResultAvatarLarge shows a performer or turns empty.
 */
namespace Korvane.Common.LiveResult;

public sealed record LiveResultUnit(long DealDamage, int SubUnitId);

/// <summary>A Skipper with their cast.</summary>
public sealed class LiveResultSide : Component
{
    public Text nameText = null!;
    public ProfileThumbnail profileThumbnail = null!;
    public Text deckPowerText = null!;
    [Below] public List<LiveResultAvatarLarge> places = [];

    /// <param name="other">Null for the player.</param>
    public void Setup(IOtherPlayerProfile? other, LiveResultUnit[] units, AvatarLargeMask.FaceType face = default)
    {
        if (other is null)
        {
            profileThumbnail.SetupMyIcon();
            profileThumbnail.SetupMyIconFrame();
        }
        else
            profileThumbnail.SetupProfile(other);
        nameText.Value = other?.PlayerName ?? EntityRepository.Get<PlayerEntity>().Player.name;
        // Null reaches Format when the Cup holds no PvpPlayer.
        deckPowerText.Format(other?.TotalPower ?? EntityRepository.Get<PvpExEntity>().PvpPlayer?.attack_deck_total_battle_point);
        // The loop runs over the places, not the units: with 5 places and 3 units the last two get
        // null, and units beyond the last place are not shown.
        foreach (var (index, place) in places.Index())
            place.Setup(units.ElementAtOrDefault(index), face);
    }
}

/// <summary>One place of a cast. It holds the state "empty" without a performer.</summary>
public sealed class LiveResultAvatarLarge : Component
{
    public AvatarLargeMask avatarLargeMask = null!;
    public Text? damageText;

    public void Setup(LiveResultUnit? unit, AvatarLargeMask.FaceType face)
    {
        Node.SetState("empty", unit is null);
        if (unit is null)
            return;
        avatarLargeMask.Setup(unit.SubUnitId, faceType: face);
        damageText?.Format(unit.DealDamage);
    }
}
