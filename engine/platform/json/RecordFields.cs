using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Korvane.Engine;

delegate ref TField FieldAccess<TField>(object record);

/// <summary>Which fields make up a plain record, and how they are reached without reflection.</summary>
static class RecordFields
{
    const BindingFlags Instance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>In order of declaration. If some are inherited, all go by name, so that a base class cannot be told from outside.</summary>
    public static FieldInfo[] Of(Type? type, bool withMarked)
    {
        if (type is null)
            return [];
        var own = type.GetFields(Instance | BindingFlags.DeclaredOnly)
            .Where(field => !field.IsDefined(typeof(NonSerializedAttribute)))
            .Where(field => field.IsPublic || (withMarked && field.IsDefined(typeof(StoredAttribute))))
            .OrderBy(field => field.MetadataToken);
        return Of(type.BaseType, withMarked) is [_, ..] inherited
            ? [.. inherited.Concat(own).OrderBy(field => field.Name, StringComparer.Ordinal)]
            : [.. own];
    }

    /// <summary>A record without a parameterless constructor starts with zeroed fields.</summary>
    public static Func<object> Factory(Type type, bool runsConstructor = true) =>
        runsConstructor && type.GetConstructor(Instance, []) is not null
            ? () => Activator.CreateInstance(type, nonPublic: true)!
            : () => RuntimeHelpers.GetUninitializedObject(type);

    public static FieldAccess<TField> Access<TField>(FieldInfo field)
    {
        var owner = field.DeclaringType!;
        var method = new DynamicMethod(field.Name, typeof(TField).MakeByRefType(), [typeof(object)], owner.Module, skipVisibility: true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(owner.IsValueType ? OpCodes.Unbox : OpCodes.Castclass, owner);
        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<FieldAccess<TField>>();
    }
}
