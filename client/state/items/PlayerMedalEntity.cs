/*
 * Holds the player's medals as a list searched by medal id, starting from a copy of the given
 * array.
 */
namespace Korvane.Network.Entities;

public sealed class PlayerMedalEntity(MedalPlayerMedal[] initialMedals) : Entity<PlayerMedalEntity>
{
    readonly List<MedalPlayerMedal> medals = [.. initialMedals];

    public IReadOnlyList<MedalPlayerMedal> Medals => medals;

    public MedalPlayerMedal? GetOrNull(int medalId) => medals.FirstWith(static medal => medal.medal_id, medalId);

    /// <summary>
    /// The quantity is the new total, not an increase: holding 3 and passing 5 leaves 5.
    /// </summary>
    public void Update(int medalId, int quantity)
    {
        if (GetOrNull(medalId) is { } medal)
            medal.quantity = quantity;
        else
            medals.Add(new() { medal_id = medalId, quantity = quantity });
    }
}
