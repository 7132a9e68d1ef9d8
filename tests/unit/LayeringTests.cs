/*
 * Reads the compiled client with Mono.Cecil and lists the types of lower folders that use a type
 * from a higher one. The assembly knows no folders, so FoldersOf takes them from the source paths
 * in the debug symbols. TypesUsedBy gathers what a type names in its fields, signatures, base type
 * and method bodies, nested types included.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;
using Pellox.Common;

namespace Korvane.Tests;

/// <summary>The client is one assembly, so no compiler keeps its lower folders from calling the screens.</summary>
public sealed class LayeringTests
{
    static readonly string[] Lower = ["core", "net", "masterdata", "api", "state"];
    /// <summary>
    /// The lower folders may use these, but what these use themselves is not checked.
    /// </summary>
    static readonly string[] Beside = ["app", "media", "view"];

    // Records and entities hand out the portraits' plain models, and the news asks which pictures have been seen.
    static readonly string[] Ties = ["AvatarThumbnailModel", "ThumbnailModel", "InstantUrlImageLoader"];

    [Fact]
    public void TheLowerFoldersKnowNoWidgetDialogOrScreen()
    {
        using var client = ModuleDefinition.ReadModule(typeof(TapBlocker).Assembly.Location, new() { ReadSymbols = true });
        var folders = client.Types.ToDictionary(type => type, FoldersOf);

        // A used type is traced to its outermost one, as folders has only top-level types for
        // keys. One without any sequence point, such as an enumeration, has no known folder and is
        // passed over.
        List<string> upward = [..
            from type in client.Types
            where folders[type].Overlaps(Lower)
            from used in TypesUsedBy(type).Where(used => used.Scope == client).Select(used => Outermost(used.Resolve())).Distinct()
            where folders[used].Count > 0 && !folders[used].Overlaps([.. Lower, .. Beside]) && !Ties.Contains(used.Name)
            select $"{type.Name} uses {used.Name}"];
        Assert.True(upward is [], string.Join('\n', upward));
    }

    /// <summary>
    /// A path ending in /client/state/messages/A.cs gives state. A partial class can lie in several
    /// folders, hence a set.
    /// </summary>
    static HashSet<string> FoldersOf(TypeDefinition type) => [..
        from method in type.Methods
        from point in method.DebugInformation.SequencePoints.Take(1)
        let path = point.Document.Url.Replace('\\', '/').Split("/client/")
        where path.Length > 1
        select path[^1].Split('/')[0]];

    static TypeDefinition Outermost(TypeDefinition type) => type.DeclaringType is { } outer ? Outermost(outer) : type;

    /// <summary>
    /// OfType also drops the null that stands for the base of an interface.
    /// </summary>
    static IEnumerable<TypeReference> TypesUsedBy(TypeDefinition type) => type.Fields.Select(field => field.FieldType)
        .Concat(type.Methods.SelectMany(method => method.Parameters.Select(each => each.ParameterType).Append(method.ReturnType)))
        .Concat(type.Methods.Where(method => method.HasBody).SelectMany(method => method.Body.Instructions).SelectMany(TypesNamedBy))
        .Append(type.BaseType).OfType<TypeReference>().SelectMany(WithArguments)
        .Concat(type.NestedTypes.SelectMany(TypesUsedBy));

    /// <summary>
    /// The order matters, as the first two kinds are member references too and would lose their own
    /// types in the last case.
    /// </summary>
    static IEnumerable<TypeReference> TypesNamedBy(Instruction instruction) => instruction.Operand switch
    {
        TypeReference type => [type],
        GenericInstanceMethod method => [method.DeclaringType, .. method.GenericArguments],
        MemberReference member => [member.DeclaringType],
        _ => [],
    };

    /// <summary>
    /// Takes composed types apart: a list of arrays of A gives A and the open list type.
    /// </summary>
    static IEnumerable<TypeReference> WithArguments(TypeReference type) => type switch
    {
        GenericInstanceType generic => generic.GenericArguments.SelectMany(WithArguments).Append(generic.ElementType),
        TypeSpecification composed => WithArguments(composed.ElementType),
        GenericParameter => [],
        _ => [type],
    };
}
