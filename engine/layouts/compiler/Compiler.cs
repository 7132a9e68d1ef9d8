/*
 * Builds the tree of object plans for one entry and gives each object, rectangle and component its
 * id. Compile starts with AddObject, which has Unfold follow the line through its templates to a
 * class, then adds further classes, content and words, level by level from the innermost template
 * out. Fill hands each line below to the method for its mark, and AddChild leads back to
 * AddObject. Connect runs once the tree is complete. The lists and the counter are not reset, so a
 * compiler serves one entry.
 */
namespace Korvane.Engine.Compiling;

/// <summary>Turns one entry of a layout file into a <see cref="Plan"/>. This part unfolds templates and builds the tree.</summary>
/// <param name="textKeys">The keys that exist, if they are to be checked.</param>
sealed partial class Compiler(Mistakes mistakes, IReadOnlySet<string>? textKeys)
{
    const string Box = "Box";
    /// <summary>
    /// Stops a template that has itself among its children. Unfold only notices one that is made of
    /// itself.
    /// </summary>
    const int DeepestNesting = 64;

    readonly ValueReader values = new(mistakes, textKeys);
    /// <summary>
    /// For an object made from a template, the places where lines below its use may go. Without an
    /// entry, children are simply appended.
    /// </summary>
    readonly Dictionary<ObjectPlan, List<Slot>> slots = [];
    /// <summary>
    /// Names of objects that were not built because a parameter was missing, kept with their parent
    /// so that states can ignore them.
    /// </summary>
    readonly HashSet<(ObjectPlan? Parent, string Name)> leftOut = [];
    /// <summary>
    /// The next free id. A root object takes 0, its rectangle 1 and its class 2, and the final
    /// value is one more than the highest id.
    /// </summary>
    int count;

    public Plan Compile(Line line)
    {
        // A template goes before a data class of the same name. Data has no objects, so its plan
        // has no root and a count of 0.
        if (line.Place.File.FindDefinition(line.Type) is null && LayoutClasses.Find(line.Type, typeof(DataAsset)) is [_, ..])
        {
            var data = AddRecord(typeof(DataAsset), line, new Scope(), owner: null);
            Connect();
            return new Plan(null, 0, data);
        }
        var root = AddObject(line, new Scope(), parent: null, slot: null);
        // Names, references and states can point anywhere in the tree, so this has to wait until
        // AddObject has returned for the root.
        Connect();
        return new Plan(root, count, null);
    }

    /// <summary>
    /// Returns null if the object is not built, either by mistake or because its content is
    /// missing. AddChild relies on this to leave the slots where they are.
    /// </summary>
    ObjectPlan? AddObject(Line line, Scope scope, ObjectPlan? parent, Slot? slot)
    {
        if (parent?.AndAbove.Count() > DeepestNesting)
        {
            mistakes.Add(line.Place, $"{line.Type} contains itself");
            return null;
        }
        if (line.Type == "" || LacksParameter(line, scope))
        {
            leftOut.UnionWith(line.Names.Select(name => (parent, name.Text)));
            return null;
        }

        var unfolded = Unfold(line, scope);
        // The initializer runs after the constructor, so the rectangle gets the id right after
        // that of its object.
        var plan = new ObjectPlan(count++, line, parent) { Rect = new Recipe(Kind.Of(typeof(Rect)), line, count++) };
        // A child in a slot goes to the index of that slot, others go to the end.
        parent?.Children.Insert(slot?.Index ?? parent.Children.Count, plan);
        if (unfolded.Class != Box)
        {
            // If the class is unknown, its words are dropped, as each of them would only cause
            // another mistake.
            if (FindClass(unfolded, typeof(Component)) is { } kind)
                plan.Components.Add(Remember(new Recipe(kind, line, count++), plan));
            else
                unfolded.Words.Clear();
        }
        foreach (var (level, inner) in unfolded.Levels)
        {
            // Levels from a template have a scope of their own, and this object becomes its owner.
            // That must happen before Fill, since Announce and AddSlot read the owner.
            if (inner != scope)
            {
                inner.Owner = plan;
                plan.Aliases.Add(level.Type);
            }
            // The classes of all levels are added before any content, so that records and states
            // in the content can find them.
            AddFurtherClasses(plan, level, inner);
        }
        // The names on the line belong to the place of use, so they are announced with the outer
        // scope and not with that of the template.
        if (parent is not null)
            Announce(line, plan, null, scope);
        foreach (var (level, inner) in unfolded.Levels)
        {
            Fill(plan, level, inner);
            // Each template's slots are set before the next level out is filled, so its lines land
            // in them. A template without slots leaves those of the level within in force.
            if (inner != scope && inner.Slots.Count > 0)
                slots[plan] = inner.Slots;
        }
        // Words come last because a key may address a part, which exists only after Fill.
        foreach (var word in unfolded.Words)
            Set(plan, word);
        return plan;
    }

    Unfolded Unfold(Line line, Scope scope)
    {
        var words = Substitute(line.Words, scope);
        List<(Line Line, Scope Scope)> levels = [(line, scope)];
        var current = line;
        // If A is made of B and B of the class C, a line A goes through both definitions and ends
        // with class C. The last definition is excluded from the next lookup, so a template can be
        // made of something with its own name.
        for (Definition? definition = null; (definition = DefinitionOf(current, definition)) is not null; current = definition.Line)
        {
            if (levels.Exists(level => level.Line == definition.Line))
            {
                mistakes.Add(definition.Line.Place, $"{definition.Name} is made of itself");
                // A plain box without words lets the rest of the entry compile. The line itself
                // stays as a level, because FindClass reads the first one.
                return new Unfolded(Box, [], [(line, scope)]);
            }
            var inner = new Scope(definition);
            // Take stores a word that is a parameter of this template. What it declines goes on to
            // what the template is made of.
            var passedOn = words.FindAll(word => !inner.Take(word));
            foreach (var missing in definition.Needed.Where(name => inner[name] is null))
                mistakes.Add(current.Place, $"{definition.Name} needs {(missing == "text" ? "a @key or a sample" : $"{missing}=")}");
            // The template's own words stand before those of its use, so the use is applied later.
            // This must follow Take, which supplies the values put in here.
            words = [.. Substitute(definition.Line.Words, inner), .. passedOn];
            // Inserting at the front puts the innermost template first and the written line last,
            // the order in which AddObject fills them.
            levels.Insert(0, (definition.Line, inner));
        }
        return new Unfolded(current.Type, words, levels);
    }

    // After "+" and "-" a class goes before a template of the same name, which would be a whole object.
    static Definition? DefinitionOf(Line line, Definition? user) =>
        line.Mark != Mark.Object && LayoutClasses.Find(line.Type, line.Mark == Mark.Also ? typeof(Component) : typeof(object)) is [_, ..]
            ? null
            : line.Place.File.FindDefinition(line.Type, except: user);

    /// <summary>The words with the parameters put in. One that was not given leaves its word out.</summary>
    List<Word> Substitute(List<Word> words, Scope scope)
    {
        List<Word> all = [];
        foreach (var word in words)
        {
            // A known parameter without a value falls through all three cases and drops the word.
            // One that the scope doesn't know is a mistake, as is any parameter outside a
            // template.
            if (word.Value.Form != Form.Parameter)
                all.Add(word);
            else if (scope[word.Value.Text] is { } value)
                all.Add(word with { Value = value });
            else if (!scope.Knows(word.Value.Text))
                mistakes.Add(word.Value.Place, $"the template has no parameter {word.Value.Text}");
        }
        return all;
    }

    // An object whose very content was not given is left out: Icon {icon}.
    static bool LacksParameter(Line line, Scope scope) => line.Words.Exists(word =>
        word is { Key: null, Value: { Form: Form.Parameter, Text: var name } } && scope.Knows(name) && scope[name] is null);

    Kind? FindClass(Unfolded unfolded, Type wanted)
    {
        // The innermost line is where the class name is written, so mistakes point there and not
        // at the use.
        var (name, place) = (unfolded.Class, unfolded.Levels[0].Line.Place);
        var found = LayoutClasses.Find(name, wanted);
        if (found is [var type])
            return Kind.Of(type);
        var known = place.File.Visible.SelectMany(file => file.Definitions.Keys).Concat(LayoutClasses.NamesOf(wanted));
        mistakes.Add(place, found is []
            ? $"there is no {name}{Mistakes.Meant(name, known)}"
            : $"{name} may be {string.Join(" or ", found.Select(LayoutClasses.QualifiedName))}: write its namespace before it");
        return null;
    }

    void AddFurtherClasses(ObjectPlan plan, Line line, Scope scope)
    {
        // A plus line without a type names no class and is skipped.
        foreach (var also in line.Lines.Where(below => below is { Mark: Mark.Also, Type: not "" }))
        {
            var unfolded = Unfold(also, scope);
            if (FindClass(unfolded, typeof(Component)) is not { } kind)
                continue;
            var recipe = Remember(new Recipe(kind, also, count++), plan);
            plan.Components.Add(recipe);
            Announce(also, plan, recipe, scope);
            Describe(recipe, unfolded, plan);
            // The added class may itself be a template with plus lines in it. They go on the same
            // object, each level with its own scope.
            foreach (var (level, inner) in unfolded.Levels)
                AddFurtherClasses(plan, level, inner);
        }
    }

    void Fill(ObjectPlan plan, Line line, Scope scope)
    {
        foreach (var below in line.Lines)
        {
            switch (below.Mark)
            {
                case Mark.Object: AddChild(plan, below, scope); break;
                case Mark.Slot: AddSlot(plan, below, scope); break;
                case Mark.Part: ChangePart(plan, below, scope); break;
                case Mark.When: AddLook(plan, below, scope); break;
                // Components are asked from the last added to the first. Enumerable.Reverse leaves
                // the list alone, whereas the method of List would turn it round in place.
                case Mark.Record: AddToList([.. Enumerable.Reverse(plan.Components)], below, scope, plan); break;
            }
        }
    }

    void AddChild(ObjectPlan plan, Line line, Scope scope)
    {
        // With slots, one that names a template the line is made of goes before the open one,
        // whose name is empty.
        if (!slots.TryGetValue(plan, out var places))
            AddObject(line, scope, plan, null);
        else if ((places.Find(place => IsMadeOf(line, place.Only)) ?? places.Find(place => place.Only == "")) is not { } slot)
        {
            var taken = string.Join(", ", places.Select(place => place.Only));
            mistakes.Add(line.Place, $"{plan.Line.Type} has no place for {line.Type}, only for {taken}");
        }
        else if (AddObject(line, scope, slot.At, slot) is not null)
        {
            // With two slots at index 1, a child in the first moves both to 2, while one in the
            // second moves only that. Children of the first therefore stay before those of the
            // second, whatever the order of the lines.
            foreach (var moved in places.SkipWhile(place => place != slot).Where(place => place.At == slot.At))
                moved.Index++;
        }
    }

    // A place below the use of another template lies where that one puts its children.
    void AddSlot(ObjectPlan plan, Line line, Scope scope)
    {
        var places = slots.GetValueOrDefault(plan, []);
        var outer = places.Find(place => place.Only == line.Type) ?? places.Find(place => place.Only == "");
        // The slot is kept in the scope of the template, however deep in it the line stands. If
        // the object has places of its own, the new slot takes over the target and index of the
        // matching one.
        scope.Slots.Add(outer is null ? new Slot(plan, line.Type) : new Slot(outer.At, line.Type) { Index = outer.Index });
        // If the slot stands directly in the template's own object, the other places of the
        // template within stay open to the outer use too.
        if (plan == scope.Owner)
            scope.Slots.AddRange(places.Where(place => place.Only != line.Type));
    }

    static bool IsMadeOf(Line line, string template)
    {
        Definition? definition = null;
        for (var depth = 0; line.Type != template; line = definition.Line)
        {
            // The limit ends the walk when definitions lead back to each other without reaching
            // the one asked for.
            if (depth++ > DeepestNesting || (definition = DefinitionOf(line, definition)) is null)
                return false;
        }
        return true;
    }

    void ChangePart(ObjectPlan plan, Line line, Scope scope)
    {
        // The type of the line is a path here, and FindPart reports it if it leads nowhere.
        if (FindPart(plan, line.Type, line.Place) is not { } part)
            return;
        part.Aliases.AddRange(line.Names.Select(name => name.Text));
        AddFurtherClasses(part, line, scope);
        Announce(line, part, null, scope);
        Fill(part, line, scope);
        // Words are set after the classes and content of this line, since they may be meant for
        // one of those.
        foreach (var word in Substitute(line.Words, scope))
            Set(part, word);
    }
}
