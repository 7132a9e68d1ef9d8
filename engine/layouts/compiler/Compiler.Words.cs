/*
 * Takes the words of a line, with or without a key, and decides which member, part or state each
 * one belongs to. Set serves objects and Describe serves classes and records; both go through
 * TrySet, which asks Interpret for the member and then either stores the value or defers it to
 * Connect. AddLook and AddChange use the same interpretation for states, but record a change
 * instead of altering the recipe. Records below a line are matched to a member by AddToList and
 * built by AddRecord. When no candidate takes a word, ComplainOf reports it with suggestions.
 */
using System.Text.RegularExpressions;

namespace Korvane.Engine.Compiling;

// Finds the member that each word means.
sealed partial class Compiler
{
    const string Hidden = "hidden", Prototype = "template", State = "state", Alpha = "alpha";

    /// <summary>
    /// Tries the words that belong to the object itself, then its classes and rectangle, then its
    /// parts, and complains only if all of them decline.
    /// </summary>
    void Set(ObjectPlan plan, Word word)
    {
        var value = word.Value;
        switch (word.Key ?? (value.Form == Form.Plain ? value.Text : null))
        {
            case Hidden:
                plan.IsHidden = IsYes(word);
                return;
            case Prototype:
                // The root can't be a template, so there the word has no effect.
                plan.IsTemplate = IsYes(word) && plan.Parent is not null;
                return;
            // If a class on the object has a member of this name, the word is left to that class.
            // Otherwise the value lists the states to begin with, separated by commas.
            case State when word.Key is not null && !plan.Components.Exists(recipe => recipe.Kind[State] is not null):
                plan.FirstStates.AddRange(value.Text.Split(','));
                return;
            // A bare size goes straight to the rectangle, past the object's class. 64 sets width
            // and height to 64, while 376x sets the width alone because the height group doesn't
            // match.
            case { } size when word.Key is null && SizePattern().Match(size) is { Success: true } match:
                foreach (var key in (string[])["width", "height"])
                {
                    if (match.Groups[key].Success)
                        TrySet(plan.Rect, new Word(key, value with { Text = match.Groups[key].Value }), plan);
                }
                return;
        }
        // Any stops at the first holder that takes the word. The sort is stable and puts false
        // first: the object's own class, then the rectangle, then the classes added with a plus.
        if (HoldersOf(plan, word).Any(recipe => TrySet(recipe, word, plan)))
            return;
        // The key is cut at its last dot: label.color sets color on the part label. A key without
        // a dot may name a part itself, which then gets the value as a bare word, so logo=64 gives
        // the part logo that size.
        if (word.Key?.LastIndexOf('.') is > 0 and var dot)
        {
            if (FindPart(plan, word.Key[..dot], value.Place) is { } part)
                Set(part, word with { Key = word.Key[(dot + 1)..] });
        }
        else if (word.Key is not null && plan.Find(word.Key) is { } part)
            Set(part, word with { Key = null });
        else
            ComplainOf(word, plan.Line.Type, HoldersOf(plan, word), [Hidden, Prototype, Alpha, .. ParametersOf(plan)]);
    }

    // An object's own class goes before its rectangle, so that a text's size is that of its letters.
    // Its opacity is that of all below it, and lies in its group if it has one, where code will look for it.
    static IEnumerable<Recipe> HoldersOf(ObjectPlan plan, Word word) => word.Key == Alpha
        ? [plan.Components.Find(recipe => recipe.Kind.Type == typeof(CanvasGroup)) ?? plan.Node]
        : plan.Components.Append(plan.Rect).OrderBy(recipe => recipe.Line.Mark == Mark.Also);

    /// <summary>
    /// Used for suggestions only. Aliases that are no template contribute nothing.
    /// </summary>
    static IEnumerable<string> ParametersOf(ObjectPlan plan) =>
        plan.Aliases.SelectMany(alias => plan.Line.Place.File.FindDefinition(alias)?.Parameters.Keys.AsEnumerable() ?? []);

    /// <summary>
    /// A bare word means yes. With a key, a value that doesn't read as true counts as no.
    /// </summary>
    bool IsYes(Word word) => word.Key is null || values.Read(typeof(bool), word.Key, word.Value) is Constant { Value: true };

    /// <summary>
    /// False means that this recipe has no member for the word, so the caller can ask the next one.
    /// True means that it was taken, even if its value is resolved later.
    /// </summary>
    bool TrySet(Recipe recipe, Word word, ObjectPlan? owner)
    {
        if (word.Key?.Split('.', 2) is [var head, var rest])
        {
            // The first step must be a single record of a concrete class, because an abstract one
            // could not be created here and a list would not say which entry is meant.
            if (recipe.Kind[head] is not { TakesRecords: true, Item: null, Type.IsAbstract: false } nested)
                return false;
            // The first word for a nested record creates it, and later words find it again.
            // Remember is needed so that Connect also fills the references inside it.
            if (recipe[nested] is not Recipe record)
                recipe.Set(nested, record = Remember(new Recipe(Kind.Of(nested.Type), recipe.Line), owner));
            return TrySet(record, word with { Key = rest }, owner);
        }
        if (Interpret(recipe.Kind, word) is not var (member, value))
            return false;

        // Calls and references may name objects that stand further down and have no plan yet, so
        // they wait for Connect. Plain values are read at once.
        if (member.IsEvent)
            deferred.Add(() => AddCall(recipe, member, value, owner));
        else if (member.Refers)
            deferred.Add(() => AddReferences(recipe, member, value, owner));
        else
            recipe.Set(member, values.Read(member, value));
        return true;
    }

    /// <summary>A word without a key is a yes-or-no member, the value of a choice, or the main member.</summary>
    static (Member, Value)? Interpret(Kind kind, Word word)
    {
        var value = word.Value;
        // A phrase can't be a reference. Declining it here lets title="Hello" pass a reference
        // field called title and reach the part of that name.
        if (word.Key is not null)
            return kind[word.Key] is { } named && !(named.Refers && value.IsPhrase) ? (named, value) : null;

        var main = kind.Main;
        // A small initial marks flags and choices, unless the main member can read the word as the
        // name of an asset, which then has precedence.
        if (value.Form == Form.Plain && char.IsLower(value.Text[0]) && !(main is not null && ValueReader.NamesAsset(main, value.Text)))
        {
            if (kind[value.Text] is { } flag && flag.Type == typeof(bool))
                return (flag, value with { Text = "yes" });
            var choices = kind.Members.Where(member => member.Type.IsEnum);
            // If several enums have a value of this name, the first member in the order of the
            // kind gets it.
            if (choices.FirstOrDefault(member => Enum.TryParse(member.Type, value.Text, ignoreCase: true, out _)) is { } choice)
                return (choice, value);
        }
        // A string takes any value. For other types, a phrase goes only to a Phrase member, and a
        // Phrase member takes only phrases.
        var fits = main?.Single == typeof(string) || (main?.Single == typeof(Phrase)) == value.IsPhrase;
        return main is not null && fits ? (main, value) : null;
    }

    void AddLook(ObjectPlan plan, Line line, Scope scope)
    {
        // The state is entered even if it has no words, and a second line for the same state adds
        // to the first.
        plan.Looks.TryAdd(line.Type, []);
        var words = Substitute(line.Words, scope);
        // Later, because a state may change parts that are written below it.
        deferred.Add(() => words.ForEach(word => AddChange(plan, line.Type, word, scope)));
    }

    void AddChange(ObjectPlan plan, string state, Word word, Scope scope)
    {
        var part = plan;
        if (word.Key?.LastIndexOf('.') is > 0 and var dot)
        {
            var path = word.Key[..dot];
            // A part that was left out for want of a parameter is passed over quietly. One that
            // never existed still goes to FindPart, which reports it.
            var isLeftOut = plan.Find(path) is null && IsOptionalPart(plan, path, scope);
            if (isLeftOut || (part = FindPart(plan, path, word.Value.Place)) is null)
                return;
            word = word with { Key = word.Key[(dot + 1)..] };
        }
        if ((word.Key ?? word.Value.Text) == Hidden)
        {
            // Visibility needs the finished node, so it is made from the built objects by id. The
            // change is listed under the object that has the state, even if it hides one of its
            // parts.
            var visibility = new Fresh(made => new Visibility((Node)made[part.Id]));
            plan.Looks[state].Add(new Change(visibility, Visibility.Member, new Constant(IsYes(word))));
            return;
        }
        foreach (var recipe in HoldersOf(part, word))
        {
            // A state sets its value at run time, so a member that can't be written is skipped and
            // the next holder is asked.
            if (Interpret(recipe.Kind, word) is not ({ IsWritable: true } member, var value))
                continue;
            plan.Looks[state].Add(new Change(new Reference(recipe.Id), member, values.Read(member, value)));
            return;
        }
        ComplainOf(word, part.Line.Type, HoldersOf(part, word), [Hidden]);
    }

    /// <summary>
    /// Inside a template the whole template is searched, because the part may have been left out
    /// anywhere in it and not just below this object.
    /// </summary>
    bool IsOptionalPart(ObjectPlan plan, string name, Scope scope) =>
        (scope.Owner ?? plan).All.Any(holder => leftOut.Contains((holder, name)));

    /// <summary>The words and records of a class that has a line of its own.</summary>
    void Describe(Recipe recipe, Unfolded unfolded, ObjectPlan? owner)
    {
        foreach (var word in unfolded.Words.Where(word => !TrySet(recipe, word, owner)))
            ComplainOf(word, recipe.Kind.Type.Name, [recipe], []);
        // Lines from inside a template are read with the scope of that template, so their
        // parameters get the values of this use.
        foreach (var (level, scope) in unfolded.Levels)
        {
            foreach (var line in level.Lines)
            {
                // A plus line below a component is handled by AddFurtherClasses and passed over
                // here. A record has a negative id and can't carry further classes, so there it is
                // a mistake.
                if (line.Mark == Mark.Record)
                    AddToList([recipe], line, scope, owner);
                else if (line.Mark != Mark.Also || recipe.Id < 0)
                    mistakes.Add(line.Place, $"only records (-) can stand below {recipe.Kind.Type.Name}, which is no object");
            }
        }
    }

    /// <summary><c>- clips: Fade at=.5</c>. Without the name it goes to the first member that takes its class.</summary>
    void AddToList(List<Recipe> holders, Line line, Scope scope, ObjectPlan? owner)
    {
        // The class after unfolding counts, so a record written through a template finds the same
        // member as its class would.
        var type = line.Type == "" ? "" : Unfold(line, scope).Class;
        var members = holders.SelectMany(holder => holder.Kind.Members, (holder, member) => (holder, member))
            .Where(found => found.member.TakesRecords).ToList();
        // A name settles the member. Without one, lists are asked before single members, and a
        // line without a type fits the first member whose class can be created as it is. If
        // nothing is found, both results are null.
        var (recipe, target) = line.Names is [var name, ..]
            ? members.Find(found => found.member.Name == Member.LowerInitial(name.Text))
            : members.OrderBy(found => found.member.Item is null).FirstOrDefault(found => type == ""
                ? !found.member.Single.IsAbstract
                : LayoutClasses.Find(type, found.member.Single) is [_, ..]);
        if (target is null)
        {
            var asked = line.Names is [var wrong, ..] ? wrong.Text : type;
            var known = members.SelectMany(found => line.Names is [] ? LayoutClasses.NamesOf(found.member.Single) : [found.member.Name]);
            var classes = string.Join(" + ", holders.Select(holder => holder.Kind.Type.Name).DefaultIfEmpty(Box));
            mistakes.Add(line.Place, $"{classes} has no list for {(asked == "" ? "records" : asked)}{Mistakes.MeantOrAll(asked, known)}");
        }
        else if (AddRecord(target.Single, line, scope, owner) is { } record)
            recipe.Add(target, record);
    }

    Recipe? AddRecord(Type wanted, Line line, Scope scope, ObjectPlan? owner)
    {
        var unfolded = Unfold(line, scope);
        // Without a type the class is that of the member, which must then be concrete.
        if (line.Type == "" && wanted.IsAbstract)
        {
            mistakes.Add(line.Place, $"say which {wanted.Name} it is: {string.Join(' ', LayoutClasses.NamesOf(wanted))}");
            return null;
        }
        // FindClass has noted its own mistake, so null needs no further message from the caller.
        if ((line.Type == "" ? Kind.Of(wanted) : FindClass(unfolded, wanted)) is not { } kind)
            return null;
        var record = Remember(new Recipe(kind, line), owner);
        Describe(record, unfolded, owner);
        return record;
    }

    /// <summary>
    /// The keys in further are those that the caller handles outside the members, so that they are
    /// suggested too.
    /// </summary>
    void ComplainOf(Word word, string what, IEnumerable<Recipe> holders, string[] further)
    {
        var members = holders.SelectMany(recipe => recipe.Kind.Members).ToList();
        // A bare word may also have been meant as a choice, so enum values join the suggestions
        // for it, but not for a key.
        var (names, text) = (members.Select(member => member.Name).Concat(further), word.Value.Text);
        var choices = members.Where(member => member.Type.IsEnum).SelectMany(member => Enum.GetNames(member.Type))
            .Select(Member.LowerInitial);
        mistakes.Add(word.Value.Place,
            word.Key is not null ? $"{what} has no field {word.Key}{Mistakes.MeantOrAll(word.Key, names)}"
            : word.Value.IsPhrase ? $"{what} takes no text"
            : $"{what} does not know the word {text}{Mistakes.Meant(text, names.Concat(choices))}");
    }

    // 64, 376x126, 376x or x126
    [GeneratedRegex(@"^(?:(?<width>(?<height>\d[\d.]*))|(?<width>\d[\d.]*)x(?<height>\d[\d.]*)?|x(?<height>\d[\d.]*))$")]
    private static partial Regex SizePattern();
}
