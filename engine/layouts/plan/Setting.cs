/*
 * Holds the kinds of value that a plan can give a member. Recipe.ApplyTo calls Assign on its
 * settings, which by default writes the result of Make into the member; Items and Calls override
 * it to fill a list or event that the holder already has. Made supplies the objects of the
 * instance being set up, so one plan serves many instances.
 */
using System.Reflection;

namespace Korvane.Engine.Compiling;

/// <summary>A member's value in a <see cref="Plan"/>. What can change is made anew for every instance.</summary>
abstract class Setting
{
    public abstract object? Make(Made made);

    public virtual void Assign(object holder, Member member, Made made) => member.Set(holder, Make(made));
}

/// <summary>
/// Instances get this same value, not a copy of it.
/// </summary>
sealed class Constant(object? value) : Setting
{
    public object? Value => value;

    public override object? Make(Made made) => value;
}

/// <summary>
/// The number is looked up at set-up, so a copied Made leads to the copy's own part.
/// </summary>
sealed class Reference(int id) : Setting
{
    public override object? Make(Made made) => made[id];
}

sealed class Fresh(Func<Made, object?> make) : Setting
{
    public override object? Make(Made made) => make(made);
}

sealed class Items(Type type, List<Setting> values) : Setting
{
    /// <summary>
    /// An interface cannot be created, so a List of its type argument is made in its place.
    /// </summary>
    readonly Type concrete = type.IsInterface ? typeof(List<>).MakeGenericType(type.GenericTypeArguments) : type;

    public List<Setting> Values => values;

    public override object Make(Made made)
    {
        if (!type.IsArray)
            return Fill((IList)Activator.CreateInstance(concrete)!, made);
        var array = Array.CreateInstanceFromArrayType(type, values.Count);
        for (var i = 0; i < values.Count; i++)
            array.SetValue(values[i].Make(made), i);
        return array;
    }

    public override void Assign(object holder, Member member, Made made)
    {
        if (member.IsWritable)
            base.Assign(holder, member, made);
        else
            Fill((IList)member.Get(holder)!, made);
    }

    IList Fill(IList list, Made made)
    {
        // Drops items that the holder's constructor put in, and keeps a second set-up from
        // doubling the list.
        list.Clear();
        foreach (var value in values)
            list.Add(value.Make(made));
        return list;
    }
}

/// <summary>The operations that a layout binds to an event.</summary>
sealed class Calls(Type type) : Setting
{
    /// <summary>Without constants, an operation gets the arguments of the event.</summary>
    public List<(int Target, MethodInfo Operation, Setting[]? Constants)> All { get; } = [];

    public override object Make(Made made) => Bind((IAuthoredEvent)Activator.CreateInstance(type)!, made);

    public override void Assign(object holder, Member member, Made made)
    {
        if (member.Get(holder) is IAuthoredEvent existing)
            Bind(existing, made);
        else
            base.Assign(holder, member, made);
    }

    IAuthoredEvent Bind(IAuthoredEvent authored, Made made)
    {
        foreach (var (id, operation, settings) in All)
        {
            // Made once at binding, so later raises of the event pass the same constants.
            var (target, constants) = (made[id], settings?.Select(setting => setting.Make(made)).ToArray());
            authored.Bind(arguments =>
            {
                // Tested at each call, as the target may be gone by then. An empty array of
                // constants still goes before the event's arguments; null does not.
                if (target.IsAlive())
                    operation.Invoke(target, BindingFlags.DoNotWrapExceptions, null, constants ?? arguments, null);
            });
        }
        return authored;
    }
}
