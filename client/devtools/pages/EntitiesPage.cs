/*
 * Writes the contents of the entity repository as a live page, under a line about the signed-in
 * player. Describe turns an entity's fields into text by reflection, and Write splits the entities
 * by whether that text is empty. Those with something to show get a line each, and the rest share
 * one closing line of names.
 */
using System.Reflection;
using System.Text;

namespace Pellox.Development;

/// <summary>What the client believes about the player: every registered entity, with the sizes of its lists and its numbers.</summary>
public static class EntitiesPage
{
    /// <summary>
    /// The ellipsis comes on top, so a line that is cut has 77 characters.
    /// </summary>
    const int MostLetters = 76;

    public static PageInfo Page => PageInfo.Live("Entities", Write);

    static void Write(StringBuilder text)
    {
        if (EntityRepository.GetOrNull<PlayerEntity>() is { Player: var player, Bank: var bank })
            text.AppendLine($"{player.name}, rank {player.rank}: money {player.money}, hime {bank.TotalHime}, oshi {bank.TotalOshi}");
        else
            text.AppendLine("Nobody is signed in.");

        var byContent = EntityRepository.Current.Entities.ToLookup(entity => Describe(entity) != "");
        foreach (var line in byContent[true].Select(entity => $"{NameOf(entity)}: {Describe(entity)}"))
            text.AppendLine(line.Length > MostLetters ? line[..MostLetters] + "…" : line);
        if (byContent[false].Any())
            text.Append("Empty: ").AppendJoin(", ", byContent[false].Select(NameOf));
    }

    static string NameOf(IEntity entity) => entity.GetType().Name.Replace("Entity", "");

    // Fields, not properties: a getter may log, or fill a cache.
    static string Describe(IEntity entity)
    {
        // A collection becomes its item count. The filter keeps only true and non-zero int or long
        // amounts, so strings, nulls and empty lists drop out. Private fields declared in a base
        // class are not returned by GetFields. The backing field of a property Money is cut down
        // to Money.
        var held =
            from field in entity.GetType().GetFields(BindingFlags.Instance | BindingFlags.NonPublic)
            let value = field.GetValue(entity)
            let amount = value is IEnumerable items and not string ? items.Cast<object>().Count() : value
            where amount is true or (int and not 0) or (long and not 0L)
            select $"{field.Name.TrimStart('<').Split('>')[0]} {amount}";
        return string.Join(", ", held);
    }
}
