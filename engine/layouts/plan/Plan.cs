namespace Korvane.Engine.Compiling;

/// <summary>
/// A layout with every template unfolded, every value read and every name resolved. Each object, rectangle and component has a number,
/// under which an instance keeps what was made of it, so building one is only making things and setting members.
/// </summary>
sealed record Plan(ObjectPlan? Root, int Count, Recipe? Data)
{
    public Node Build(bool withGameCode)
    {
        var made = new Made(Count);
        var root = Make(Root!, made, withGameCode);
        SetUp(Root!, made);
        return root;
    }

    static Node Make(ObjectPlan plan, Made made, bool withGameCode)
    {
        var node = Node.Detached(plan.Name, plan.IsTemplate && withGameCode);
        node.Origin = new Origin(plan, made);
        node.SetActive(!plan.IsHidden);
        (made[plan.Id], made[plan.Rect.Id]) = (node, node.Rect);
        foreach (var recipe in plan.Components)
        {
            var component = (Component)(made[recipe.Id] = recipe.Kind.New());
            node.Add(component);
            if (!withGameCode && recipe.Kind.Type.Assembly != typeof(Node).Assembly)
                component.Destroy();
        }
        foreach (var child in plan.Children)
            Make(child, made, withGameCode).SetParent(node);
        return node;
    }

    // Children first, so that a state set here finds the parts it changes with their own values.
    static void SetUp(ObjectPlan plan, Made made)
    {
        foreach (var child in plan.Children)
            SetUp(child, made);
        plan.SetUp(made);
    }
}

/// <summary>The place of a living object in its layout, and all that was made together with it.</summary>
sealed record Origin(ObjectPlan Plan, Made Made);
