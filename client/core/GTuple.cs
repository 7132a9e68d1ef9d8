/*
 * Mutable tuples of one to four values, each size derived from the one below, so a larger one fits
 * wherever a smaller one with the same leading types is asked for.
 */
namespace Thandry.Services.Core;

/// <summary>A small record that several closures share and change.</summary>
public class GTuple<T1>(T1 item1 = default!)
{
    public T1 Item1 { get; set; } = item1;
}

/// <summary>
/// Omitted arguments take the type's default, so a reference item starts as null.
/// </summary>
public class GTuple<T1, T2>(T1 item1 = default!, T2 item2 = default!) : GTuple<T1>(item1)
{
    public T2 Item2 { get; set; } = item2;
}

public class GTuple<T1, T2, T3>(T1 item1 = default!, T2 item2 = default!, T3 item3 = default!) : GTuple<T1, T2>(item1, item2)
{
    public T3 Item3 { get; set; } = item3;
}

public class GTuple<T1, T2, T3, T4>(T1 item1 = default!, T2 item2 = default!, T3 item3 = default!, T4 item4 = default!)
    : GTuple<T1, T2, T3>(item1, item2, item3)
{
    public T4 Item4 { get; set; } = item4;
}
