using System.Reflection;
using System.Runtime.CompilerServices;

namespace Korvane.Engine;

/// <summary>
/// Compiles code on another thread before it is needed. Left to its first call, a screen's hundreds of methods would hold the frame in
/// which it opens. Nothing of that code runs meanwhile, not even a static constructor.
/// </summary>
public static class CodeWarmUp
{
    const BindingFlags Own =
        BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>The engine's code first, then the game's. A machine without a core to spare does without.</summary>
    public static Task Start(Assembly game) => Environment.ProcessorCount > 2
        ? Task.Factory.StartNew(() => Compile([typeof(CodeWarmUp).Assembly, game]), TaskCreationOptions.LongRunning)
        : Task.CompletedTask;

    static void Compile(Assembly[] assemblies)
    {
        var methods = assemblies.SelectMany(assembly => assembly.GetTypes())
            .SelectMany(type => type.GetConstructors(Own).Concat<MethodBase>(type.GetMethods(Own)));
        foreach (var method in methods.Where(IsWorthCompiling))
        {
            // A virtual method has nothing to prepare until somebody has asked for its address.
            method.MethodHandle.GetFunctionPointer();
            RuntimeHelpers.PrepareMethod(method.MethodHandle);
        }
    }

    // Records bring many methods of which hardly one is ever called.
    static bool IsWorthCompiling(MethodBase method) =>
        method is { IsAbstract: false, ContainsGenericParameters: false, MethodImplementationFlags: not MethodImplAttributes.Runtime }
        && !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl)
        && method.Name is not ("ToString" or "PrintMembers" or "Equals" or "GetHashCode" or "Deconstruct");
}
