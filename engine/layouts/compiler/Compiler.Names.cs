/*
 * Fills the fields, lists and events that point to other objects, which can only be done when
 * every object has its plan and id. While the tree is built, the other methods only collect:
 * Announce keeps names, Remember keeps recipes, and deferred holds the references, calls and state
 * changes that were written out. Connect then works in order of precedence: what was written out,
 * then names, then what is found below, then a class on the same object. A later step fills a
 * single member only while it is empty, so the order decides who wins. What can't be resolved goes
 * to mistakes and the work goes on.
 */
using System.Reflection;

namespace Korvane.Engine.Compiling;

// Connects names with the members that ask for them, once the whole tree stands.
sealed partial class Compiler
{
    /// <summary>
    /// The first two are first steps of a path. The last stands for no target, and in a list it is
    /// skipped.
    /// </summary>
    const string Self = "self", Above = "parent", Nothing = "none";

    /// <summary>
    /// Connect runs these through List.ForEach, which throws if the list changes meanwhile, so an
    /// action must not add another one.
    /// </summary>
    readonly List<Action> deferred = [];
    readonly List<Announcement> announced = [];
    /// <summary>
    /// Holds classes and records, but not the rectangles. The owner is the object whose components
    /// and children may fill the recipe; it is null for the records of a data asset, which has no
    /// object.
    /// </summary>
    readonly List<(Recipe Recipe, ObjectPlan? Owner)> recipes = [];
    /// <summary>
    /// Objects with the name by which some path reached them. ComplainOf reads it, so a name that
    /// serves a path needs no field as well.
    /// </summary>
    readonly HashSet<(ObjectPlan, string)> mentioned = [];

    Recipe Remember(Recipe recipe, ObjectPlan? owner)
    {
        recipes.Add((recipe, owner));
        return recipe;
    }

    /// <summary>
    /// A null component offers the whole object, otherwise just that class is on offer. The scope
    /// is the one in which the line is written, so its owner limits how far up the name is first
    /// heard.
    /// </summary>
    void Announce(Line line, ObjectPlan plan, Recipe? component, Scope scope) => announced.AddRange(line.Names
        .Where(name => !name.IsFree)
        .Select(name => new Announcement(name.Text, line, new Target(plan, component), scope.Owner)));

    void Connect()
    {
        // Written references go first: Bind, LookBelow and Complete pass over a single member that
        // already has an entry, and an explicit none is such an entry.
        deferred.ForEach(action => action());
        BindNames();
        // Prototypes first: what looks below itself passes them by.
        foreach (var (recipe, owner) in recipes.Where(found => found.Owner is not null))
        {
            // A match found here turns its object into a template through Give, and that must be
            // settled before the second loop asks for living objects.
            foreach (var member in recipe.Kind.Members.Where(member => member.IsBelow && member.IsPrototype))
                LookBelow(recipe, member, owner!);
        }
        foreach (var (recipe, owner) in recipes)
            Complete(recipe, owner);
    }

    // What a feature's own template has no use for goes on to the classes around it, once these have had their own names.
    void BindNames()
    {
        // FindAll is used for its effect too: Bind runs once for each name, in the order of
        // announcement, and those that found no field remain.
        var unbound = announced.FindAll(name => !Bind(name, name.Template));
        foreach (var name in unbound)
        {
            // Without a template the first attempt had no limit, so a second would fail the same
            // way. A name from inside a template gets that second attempt, and it may fail
            // silently.
            if (name.Template is null)
                ComplainOf(name);
            else if (!name.Line.Place.File.IsTheme)
                Bind(name, limit: null);
        }
    }

    /// <summary>A name is a field: the nearest class above that has one of this name, still empty, takes what fits.</summary>
    static bool Bind(Announcement name, ObjectPlan? limit)
    {
        foreach (var recipe in name.Askers(limit))
        {
            // A single field takes one target, a list goes on taking them. If the type doesn't
            // fit, the search continues further up instead of stopping at the first field of this
            // name.
            if (recipe.Kind[name.Text] is { Refers: true } member && (member.Item is not null || recipe[member] is null)
                && name.Target.Fit(member.Single) is { } fit)
            {
                Give(recipe, member, fit);
                return true;
            }
        }
        return false;
    }

    void ComplainOf(Announcement name)
    {
        var askers = name.Askers(limit: null).ToList();
        // Some path has reached the object by this name, so the name has a use even though no
        // field took it.
        if (mentioned.Contains((name.Target.Object, name.Text)))
            return;
        // A field of this name exists, so Bind refused it either for its type or because it was
        // full. Fit is asked again to tell which.
        if (askers.Find(recipe => recipe.Kind[name.Text] is { Refers: true }) is { Kind: var kind })
        {
            var wanted = kind[name.Text]!.Single;
            var what = name.Target.Fit(wanted) is null ? $"wants a {wanted.Name}; {name.Line.Type} is none" : "is filled already";
            mistakes.Add(name.Line.Place, $"{kind.Type.Name}.{name.Text} {what}");
            return;
        }
        var fields = askers.SelectMany(recipe => recipe.Kind.Members).Where(member => member.Refers).Select(member => member.Name);
        // A similar field name is the better hint. If there is none, the text explains how to mark
        // a name that is meant for code.
        var hint = Mistakes.Meant(name.Text, fields) is [_, ..] meant ? meant : $" (write *{name.Text}: if code looks it up)";
        mistakes.Add(name.Line.Place, $"no class above has a field {name.Text}{hint}");
    }

    static void Give(Recipe recipe, Member member, (ObjectPlan Object, int Id) fit)
    {
        recipe.Add(member, new Reference(fit.Id));
        // What a prototype member points to is there to be copied, so its object becomes a
        // template. The root has no parent and stays as it is.
        fit.Object.IsTemplate |= member.IsPrototype && fit.Object.Parent is not null;
    }

    /// <summary><c>target=logo</c>, <c>pages=first,second</c></summary>
    void AddReferences(Recipe recipe, Member member, Value value, ObjectPlan? owner)
    {
        // The entry is made before any name is looked up. With pages=none the loop has nothing to
        // do and an empty list stays, which keeps LookBelow from filling it.
        recipe.Set(member, member.Item is null ? new Constant(null) : new Items(member.Type, []));
        foreach (var name in value.Text.Split(',').Where(name => name != Nothing))
        {
            // FindTarget has noted the mistake already; the other names of the list are still
            // tried.
            if (FindTarget(owner, name, value.Place) is not { } target)
                continue;
            if (target.Fit(member.Single) is { } fit)
                Give(recipe, member, fit);
            else
                mistakes.Add(value.Place, $"{member.Name} wants a {member.Single.Name}; {name} is none");
        }
    }

    /// <summary><c>onClickUp=menu.Play(in)</c>. Without an object it is the nearest class above that has the operation.</summary>
    void AddCall(Recipe recipe, Member member, Value value, ObjectPlan? owner)
    {
        // From menu.Play(in) this makes the call menu.Play and the constant in. Both Close and
        // Close() give an empty constant, which means that no argument was written.
        var (call, constant) = value.Text.TrimEnd(')').Split('(', 2) is [var head, var rest] ? (head, rest) : (value.Text, "");
        var dot = call.LastIndexOf('.');
        var name = call[(dot + 1)..];
        var target = dot < 0 ? null : FindTarget(owner, call[..dot], value.Place);
        // The path led nowhere and FindTarget has said so. Going on would search the classes above
        // instead, and might call an operation on the wrong object.
        if (dot >= 0 && target is null)
            return;

        // A written target is the only one asked. Otherwise the receivers come from the owner
        // upwards, and as the first match below returns, the nearest one gets the call.
        var receivers = target?.Receivers ?? owner?.AndAbove.SelectMany(above => new Target(above, null).Receivers) ?? [];
        var operations = receivers.SelectMany(receiver => receiver.Type.GetMethods(BindingFlags.Public | BindingFlags.Instance)
            .Where(method => !method.IsGenericMethod).Select(method => (receiver.Id, Method: method))).ToList();
        foreach (var (id, method) in operations.Where(operation => operation.Method.Name == name))
        {
            var parameters = method.GetParameters();
            // Without a constant, a method whose parameters are exactly the type arguments of the
            // event receives what the event sends. For an event without arguments that is a method
            // without parameters.
            var takesArguments = constant == ""
                && parameters.Select(parameter => parameter.ParameterType).SequenceEqual(member.Type.GenericTypeArguments);
            var given = constant == "" ? 0 : 1;
            // Otherwise a written constant fills the first parameter and the rest must be
            // optional. Play(in) thus fits a method with one parameter, or with more that have
            // defaults, but none without parameters.
            if (!takesArguments && (parameters.Length < given || parameters.Skip(given).Any(parameter => !parameter.IsOptional)))
                continue;
            // The first call creates the list. Further words for the same event add to it, so one
            // event can make several calls.
            if (recipe[member] is not Calls calls)
                recipe.Set(member, calls = new Calls(member.Type));
            // Null arguments mean that the event passes its own. Otherwise there is one value per
            // parameter: the constant at position 0 if it was given, then the defaults.
            calls.All.Add((id, method, takesArguments ? null : Array.ConvertAll(parameters, parameter => parameter.Position < given
                ? values.Read(parameter.ParameterType, name, Value.Of(constant, value.Place))
                : new Constant(parameter.DefaultValue))));
            return;
        }
        var meant = Mistakes.Meant(name, operations.Select(operation => operation.Method.Name));
        mistakes.Add(value.Place, $"{(dot < 0 ? "what stands above" : call[..dot])} has no operation {name} that takes this{meant}");
    }

    /// <summary>The nearest object or named class that answers to the first step of the path, then its parts.</summary>
    Target? FindTarget(ObjectPlan? from, string path, Place place)
    {
        var steps = path.Split('.', 2);
        // An ordinary name is tried on the object itself, then among its parts, then the same one
        // level up, so a near part wins over a distant one. Without an owner nothing is found.
        var start = steps[0] switch
        {
            Self => from,
            Above => from?.Parent,
            var name => from?.AndAbove.Select(above => above.Is(name) ? above : Step(above, name)).OfType<ObjectPlan>().FirstOrDefault(),
        };
        if (start is null)
        {
            // The last of the chain upwards is the root, so the suggestions come from the whole
            // tree.
            var known = from?.AndAbove.Last().All.SelectMany(plan => plan.Aliases) ?? [];
            mistakes.Add(place, $"nothing is called {steps[0]}{Mistakes.Meant(steps[0], known)}");
            return null;
        }
        mentioned.Add((start, steps[0]));
        var last = path[(path.LastIndexOf('.') + 1)..];
        // The rest of the path may name a class on the object itself, in which case the search
        // stays there. Otherwise it is followed down through the parts.
        var plan = steps is [_, var rest] && !start.Components.Exists(recipe => recipe.Is(rest)) ? FindPart(start, rest, place) : start;
        // If the last step names a class, the target is that component, otherwise it is the object
        // as a whole.
        return plan is null ? null : new Target(plan, plan.Components.Find(recipe => recipe.Is(last)));
    }

    /// <summary><c>dialog.Tab[2]</c>: by name, by what it is, or the second of these.</summary>
    ObjectPlan? FindPart(ObjectPlan plan, string path, Place place)
    {
        foreach (var name in path.Split('.'))
        {
            if (Step(plan, name) is not { } part)
            {
                var known = plan.All.Skip(1).SelectMany(below => below.Aliases);
                mistakes.Add(place, $"{plan.Line.Type} has no part {name}{Mistakes.MeantOrAll(name, known)}");
                return null;
            }
            // The assignment inside the tuple moves the search down: the next step starts from the
            // part just found.
            mentioned.Add((plan = part, name));
        }
        return plan;
    }

    /// <summary>
    /// Tab[2] is cut into Tab and 2 and gives the second match below, as the count starts at 1. The
    /// object itself is skipped. A position outside the range gives null.
    /// </summary>
    static ObjectPlan? Step(ObjectPlan plan, string name) =>
        name.TrimEnd(']').Split('[') is [var kind, var number] && int.TryParse(number, out var position)
            ? plan.All.Skip(1).Where(below => below.Is(kind)).ElementAtOrDefault(position - 1)
            : plan.Find(name);

    /// <summary>Members that look below themselves; then those that must be filled, which a class on the same object may do.</summary>
    void Complete(Recipe recipe, ObjectPlan? owner)
    {
        foreach (var member in recipe.Kind.Members.Where(member => member.IsBelow && owner is not null))
            LookBelow(recipe, member, owner!);
        // This comes last, so a neighbour on the same object is used only when neither names nor a
        // search below have filled the member.
        foreach (var member in recipe.Kind.Needed.Where(member => recipe[member] is null))
        {
            var beside = owner?.Components.Find(other => other != recipe && member.Type.IsAssignableFrom(other.Kind.Type));
            if (beside is not null)
                recipe.Set(member, new Reference(beside.Id));
            else
            {
                var how = member.Refers ? $"write \"{member.Name}:\" before a {member.Single.Name} below it" : $"give {member.Name}=";
                mistakes.Add(recipe.Line.Place, $"{recipe.Kind.Type.Name}.{member.Name} is empty: {how}");
            }
        }
    }

    static void LookBelow(Recipe recipe, Member member, ObjectPlan owner)
    {
        if (recipe[member] is not null)
            return;
        // A single or prototype member prefers living objects and falls back on templates, as
        // Union keeps the living ones in front. An ordinary list gets living ones only.
        var below = member.Item is null || member.IsPrototype ? owner.Living.Union(owner.All) : owner.Living;
        // For nodes and rectangles just the direct children count, since every object below has
        // both and a deeper search would match them all.
        var fits = member.Single == typeof(Node) || member.Single == typeof(Rect)
            ? owner.Children.Select(child => (child, member.Single == typeof(Node) ? child.Id : child.Rect.Id))
            : below.SelectMany(plan => plan.Components
                .Where(other => other != recipe && member.Single.IsAssignableFrom(other.Kind.Type)).Select(other => (plan, other.Id)));
        // ToList ends the lazy search before Give changes IsTemplate on the objects it runs over.
        foreach (var fit in fits.Take(member.Item is null ? 1 : int.MaxValue).ToList())
            Give(recipe, member, fit);
    }
}
